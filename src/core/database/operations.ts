import { objects } from './objects';

/** Has to end before the first other operation in a browser. Android needs no such time. */
export const load = () => objects.load();

export * from './interactions';
export * from './queries';
export * from './transactions';
export * from './writers';
