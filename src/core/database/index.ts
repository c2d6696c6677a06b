/**
 * The app's lasting memory beside the persisted state: platforms and users that have signed in, downloaded courses with
 * their progress, platform texts, and interactions to be sent.
 *
 * Everything happens at once, without waiting. Rows are live: they show later writes, and their fields may be set
 * inside of `write`. What a row holds leaves with it.
 */
export * as Database from './operations';
