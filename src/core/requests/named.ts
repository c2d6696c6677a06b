const ENDINGS = ['request', 'success', 'failure', 'cancel'] as const;
type Ending = (typeof ENDINGS)[number];
type Family = Record<Ending, { type: string }>;

type Named<Constant extends string, Name extends string, Of extends Family> = {
  [End in Ending as `${Constant}_${Uppercase<End>}`]: Of[End]['type'];
} & { [End in Ending as End extends 'request' ? Name : `${Name}${Capitalize<End>}`]: Of[End] };

/**
 * Gives the actions of a family names that differ from their types: courses and assets both have a
 * `setComment`. From 'SET_COMMENT' and 'setComment' come `SET_COMMENT_REQUEST`, `setComment`,
 * `setCommentSuccess` and so on.
 */
export const named = <Constant extends string, Name extends string, Of extends Family>(
  constant: Constant,
  name: Name,
  family: Of,
) =>
  Object.fromEntries(
    ENDINGS.flatMap(end => [
      [`${constant}_${end.toUpperCase()}`, family[end].type],
      [end === 'request' ? name : name + end[0]?.toUpperCase() + end.slice(1), family[end]],
    ]),
  ) as Named<Constant, Name, Of>;
