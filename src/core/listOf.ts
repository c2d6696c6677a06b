/**
 * A list of the platform. It sends an empty one as null, false or an empty text as well, or not at all, and one with gaps
 * as a record of the entries by their position.
 */
export const listOf = <Entry>(sent: readonly Entry[] | Record<string, Entry> | null | undefined): Entry[] =>
  sent && typeof sent === 'object' ? Object.values(sent).filter(entry => entry != null) : [];

/** What every answer of its kind has, if only to say that it is empty. Without it a stranger has answered. */
export function needed<Part>(part: Part | undefined): Part {
  if (part === undefined) throw new Error('This is no answer of a platform');
  return part;
}
