import type { Fields, Given, RecordOf, Schema } from '#/device/objects/schema';
import * as keys from './keys';
import { courseMetadataDownload, courseSchema, courseStatusSchema } from './schemas/courses';
import { resourceSchema, scormSchema, trackingSchema } from './schemas/packages';
import { aliasSchema, lmsSchema, translationListSchema, userSchema } from './schemas/platforms';
import { create, write } from './transactions';

/** One function for use inside of `write`, and one with a transaction of its own. */
const writersOf = <Input>(createOne: (record: Input) => void) =>
  [createOne, (record: Input) => write(() => createOne(record))] as const;

type Keyed<F extends Fields> = Omit<Given<F>, 'key'>;
const keyedWritersOf = <F extends Fields>(schema: Schema<F>, keyOf: (record: Keyed<F>) => string) =>
  writersOf((record: Keyed<F>) => create(schema, { ...record, key: keyOf(record) } as unknown as Given<F>));

export const [createAlias, writeAlias] = writersOf((alias: RecordOf<typeof aliasSchema>) =>
  create(aliasSchema, alias),
);
export const [createLms, writeLms] = writersOf((lms: RecordOf<typeof lmsSchema>) => create(lmsSchema, lms));

type TranslationList = Keyed<typeof translationListSchema.fields> & {
  aliasDomain: string;
  languageCode: string;
};
export const [createTranslationList, writeTranslationList] = writersOf((list: TranslationList) => {
  const key = keys.keyForTranslationList(list.aliasDomain, list.languageCode);
  create(translationListSchema, { ...list, key });
});

export const [createCourse, writeCourse] = keyedWritersOf(courseSchema, ({ originalDomain, courseId }) =>
  keys.keyForCourse(originalDomain, courseId),
);
export const [createCourseMetadata, writeCourseMetadata] = keyedWritersOf(courseMetadataDownload, record =>
  keys.keyForCourseMetadata(record.originalDomain, record.userId, record.courseId),
);
export const [createCourseStatus, writeCourseStatus] = keyedWritersOf(courseStatusSchema, record =>
  keys.keyForCourseStatus(record.originalDomain, record.courseId, record.userId),
);
export const [createResource, writeResource] = keyedWritersOf(resourceSchema, record =>
  keys.keyForResource(record.originalDomain, record.resourceId, record.type),
);
export const [createTracking, writeTracking] = keyedWritersOf(trackingSchema, record =>
  keys.keyForTracking(record.originalDomain, record.resourceId, record.type, record.userId),
);
export const [createScorm, writeScorm] = keyedWritersOf(scormSchema, record =>
  keys.keyForScorm(record.originalDomain, record.resourceId, record.userId),
);
export const [createUser, writeUser] = keyedWritersOf(userSchema, ({ originalDomain, userId }) =>
  keys.keyForUser(originalDomain, userId),
);
