/** Turns the platform's answers about courses into the app's records. */
export * from './comments';
export * from './courses';
export * from './courseTree';
export * from './enrollment';
export * from './people';
export * from './sessions';
export * from './tracking';
