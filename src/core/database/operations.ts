import { listUnsentWork } from './migrate';
import { objects } from './objects';

/**
 * A browser gives a promise, which has to end before any other operation; Android needs no such time. Flows begin
 * after it.
 */
export const load = () =>
  objects.load()?.catch(error => console.error('The database could not be opened', error));

/** A browser may have no room for what was written: then it lasts as long as the page. */
export const isStored = () => objects.isStored();

/** An older version that is still open in another tab goes on in its own way. */
export const takeOverOldWork = () => objects.write(() => listUnsentWork(objects));

export * from './interactions';
export * from './keys';
export * from './queries';
export * from './refile';
export * from './transactions';
export * from './writers';
