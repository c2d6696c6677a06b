import type { CoachMessage } from './coachMessage';

/** The newest first. */
export const tarveloMessageSort = (one: CoachMessage, other: CoachMessage) => other.timestamp - one.timestamp;
