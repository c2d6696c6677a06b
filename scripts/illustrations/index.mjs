// The keyed pictures, as layers from back to front. Each stands under its key.
export * from './calendars.mjs';
export * from './desks.mjs';
export * from './devices.mjs';
export * from './locks.mjs';
export * from './mail.mjs';
export * from './outdoors.mjs';
export * from './papers.mjs';
export * from './scenery.mjs';
export * from './screens.mjs';
export * from './sitting.mjs';
export * from './standing.mjs';
export * from './trolleys.mjs';
