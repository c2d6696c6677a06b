import type { LearningObjectRow } from './learningObjectRecords';

/** All that is drawn of it. */
const textOf = (row: LearningObjectRow) => JSON.stringify([row, Boolean(row.onPressRightAction)]);

/**
 * The platform tells the whole course again when one thing in it has changed. A row that says the same as before stays,
 * so that it is not drawn again, and does from now on what the new one would do.
 */
export function keepRows(before: LearningObjectRow[], now: LearningObjectRow[]): LearningObjectRow[] {
  const known = new Map(before.map(row => [row.learningObjectId, row]));
  return now.map(fresh => {
    const old = known.get(fresh.learningObjectId);
    if (!old) return fresh;
    const subLearningObjects = keepRows(old.subLearningObjects, fresh.subLearningObjects);
    const row = { ...fresh, subLearningObjects };
    return textOf(old) === textOf(row) ? Object.assign(old, row) : row;
  });
}
