import type { Schema } from '#/device/objects/schema';
import { objects } from './objects';
import { deepSnapshot } from './queries';
import { type RowIn, schemas } from './schemas';
import { interactionsSchema } from './schemas/interactions';
import { aliasSchema } from './schemas/platforms';
import { write } from './transactions';

type Filed = { [field: string]: unknown; timestamp?: string };
type Copy = RowIn<'CourseMetadata'>;
type Own = RowIn<'CourseStatus'>;

/** Lists of a learner who has gone on with the same course under both names. */
const together: Record<string, (one: never, other: never) => object> = {
  CourseMetadata({ tree: one }: Copy, { tree: other }: Copy) {
    const entries = [...one, ...other].sort((a, b) => Number(a.downloaded) - Number(b.downloaded));
    return { tree: [...new Map(entries.map(entry => [entry.loId, entry])).values()] };
  },
  CourseStatus: (one: Own, other: Own) => ({ sessions: [...one.sessions, ...other.sessions] }),
};

/**
 * Whatever is filed under one name of a platform is found under another from now on: all of it, or nothing when the app ends
 * meanwhile. Where both names have something, the latest work stays.
 */
export const refile = (from: string, to: string) =>
  write(() => {
    for (const row of objects.query(aliasSchema, { originalDomain: from })) row.originalDomain = to;
    for (const row of objects.query(interactionsSchema, { domain: from })) row.domain = to;
    for (const schema of Object.values(schemas) as Schema[]) {
      const { name, primaryKey = '' } = schema;
      for (const row of objects.query(schema, { originalDomain: from })) {
        // A package's files stay where they are; other rows drop the field.
        const moved: Filed = { folder: from, ...deepSnapshot(row), originalDomain: to };
        moved[primaryKey] = to + String(row[primaryKey]).slice(from.length); // it begins with the name
        objects.delete(row);
        const there: Filed | undefined = deepSnapshot(objects.get(schema, String(moved[primaryKey])));
        const isLatest = !there || (moved.timestamp ?? '') > (there.timestamp ?? '');
        const lists = there && together[name]?.(there as never, moved as never);
        objects.upsert(schema, { ...(isLatest ? moved : there), ...lists });
      }
    }
  });
