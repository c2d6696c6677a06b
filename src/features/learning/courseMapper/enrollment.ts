import { listOf } from '#/core/listOf';
import { titleOf } from '#/core/textOf';
import type { Id } from '#/core/widgetItems';
import type {
  AdditionalEnrollmentField,
  AdditionalEnrollmentFieldList,
  EnrollCourseResponse,
} from '../courseRecords';

export type ServerEnrollment = {
  enrolled?: { id_user: Id; id_course: Id; waiting: unknown }[] | null;
  errors?: unknown;
};

export function toEnrollCourseResponse({ enrolled, errors }: ServerEnrollment): EnrollCourseResponse {
  const first = enrolled?.[0];
  return {
    enrolled: first && { userId: first.id_user, courseId: first.id_course, waiting: first.waiting },
    errors,
  };
}

type ServerEnrollmentField = {
  id: Id;
  sequence: number;
  type: AdditionalEnrollmentField['type'];
  mandatory: Id;
  title: string;
  options?: Record<string, unknown> | null;
};
export type ServerEnrollmentFields = { items?: ServerEnrollmentField[] | null };

export const toAdditionalEnrollmentFields = ({
  items,
}: ServerEnrollmentFields): AdditionalEnrollmentFieldList => ({
  items: listOf(items).map(({ id, sequence, type, mandatory, title, options }) => ({
    id,
    sequence,
    type,
    mandatory: Boolean(Number(mandatory)),
    title: titleOf(title),
    options: Object.entries(options ?? {})
      .filter(([, value]) => value != null)
      .map(([key, value]) => ({ key, value: String(value) })),
  })),
});

/** The record of one course for one learner, as the marketplace wants it. */
export const toVirtualEnrollRequest = (
  courseId: Id,
  userId: Id,
  title: string,
  description: string,
  thumbnail: string,
) => ({
  courses: [
    {
      course_id: Number.parseInt(String(courseId), 10),
      title,
      description,
      thumbnail,
      user_ids: [Number.parseInt(String(userId), 10)],
      url: 'nonEmptyString', // the service wants one and does not read it
      language: 'English',
    },
  ],
  provider_id: 6,
});
