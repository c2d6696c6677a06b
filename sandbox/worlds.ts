import type { User } from './people';

/**
 * Learners live in one of two worlds: a company that cares, as one would show it, or one where everything is there
 * that hurts a careless app. What names neither is in both.
 */
export type World = 'kind' | 'hard';

export const seenBy =
  ({ world }: User) =>
  (thing: { world?: World }) =>
    !thing.world || thing.world === world;

export const kind = { world: 'kind' } as const;
export const hard = { world: 'hard' } as const;
