import { refuse } from '../answers';
import { courseSessions } from '../courseSessions';
import { type Course, findCourse, type Plan } from '../courses';
import { any, type Check, filled, id, int, list, opt, record, text } from '../forms';
import { enrolmentOf } from '../learning';
import type { User } from '../people';
import type { Platform } from '../platform';
import { seenBy, type World } from '../worlds';

const fields: {
  id: number;
  world?: World;
  sequence: number;
  type: string;
  mandatory: string;
  title: string;
  options?: object;
}[] = [
  { id: 71, sequence: 3, type: '1', mandatory: '0', title: 'When can you start?' },
  {
    id: 72,
    sequence: 1,
    type: '2',
    mandatory: '1',
    title: 'Your team&#039;s &amp; group&#039;s colour',
    world: 'hard',
    options: { b: 'Blue', a: 'Red', 10: 'أخضر', 2: 7 },
  },
  {
    id: 75,
    sequence: 1,
    type: '2',
    mandatory: '1',
    title: 'How many nights do you work each month?',
    world: 'kind',
    options: { a: 'Up to four', b: 'Five to eight', c: 'More' },
  },
  { id: 73, sequence: 2, type: '3', mandatory: '1', title: 'Why this course?' },
  { id: 74, sequence: 4, type: '4', mandatory: '0', title: 'Anything else?' },
];

/** Refuses an enrollment that lacks an answer. */
export function checkAnswers(user: User, { asks }: Course | Plan, answers: Record<string, unknown> = {}) {
  const missing = fields
    .filter(seenBy(user))
    .filter(field => asks && field.mandatory === '1' && !answers[field.id]);
  if (missing.length) refuse(400, `Fill in: ${missing.map(({ title }) => title).join(', ')}`);
}
const filledRecord: Check<Record<string, unknown>> = (value, at, report) =>
  Object.keys(value ?? {}).length ? record(any)(value, at, report) : 'nothing when there is no answer';
export const answersForm = opt(filledRecord);

/** Learners enroll themselves, some with a few questions first, and leave again. */
export function enrollment({ endpoint, memory }: Platform) {
  endpoint('GET /manage/v1/enrollment_fields', { query: { course_id: opt(id), lp_id: opt(id) } }, ask => {
    const [kind, wanted] = [...ask.query].find(([name]) => name.endsWith('_id')) ?? [];
    const things = kind === 'lp_id' ? memory.plans : memory.courses;
    return things.find(thing => String(thing.id) === wanted)?.asks
      ? { items: fields.filter(seenBy(ask.user)) }
      : {};
  });

  endpoint(
    'POST /learn/v1/enrollments/:course/:user',
    { body: { level: '3', enrollment_fields: answersForm, session_id: opt(id) } },
    ({ params, body, user }) => {
      const course = findCourse(memory, params.course);
      const enrolment = enrolmentOf(memory, user, course);
      const isOpen = enrolment.isEnrolled || ['enroll', 'in_waiting_list_enroll'].includes(course.enter);
      if (!isOpen || params.user !== String(user.id)) refuse(403, 'You cannot enroll');
      checkAnswers(user, course, body.enrollment_fields);
      const session = courseSessions[course.id]?.find(each => String(each.id) === String(body.session_id));
      if (body.session_id && !session) refuse(404, 'There is no such session');
      if (session?.isClosed || (session && session.learners >= session.seats))
        refuse(400, 'This session is full or closed');

      enrolment.isEnrolled = true;
      enrolment.isWaiting = Boolean(course.isModerated) || course.enter === 'in_waiting_list_enroll';
      if (session) enrolment.sessions.push(session.id);
      const { isWaiting: waiting } = enrolment;
      return { enrolled: [{ id_user: user.id, id_course: course.id, waiting }], errors: [] };
    },
  );
  endpoint('DELETE /learn/v1/enrollments/:course/:user', {}, ({ params, user }) => {
    if (params.user !== String(user.id)) refuse(403, 'You cannot unenroll somebody else');
    const enrolment = enrolmentOf(memory, user, findCourse(memory, params.course));
    Object.assign(enrolment, { isEnrolled: false, isWaiting: false, sessions: [] });
    return { success: true };
  });

  const course = {
    course_id: int,
    title: filled,
    description: text,
    thumbnail: text,
    user_ids: list(int, 1),
    url: 'nonEmptyString',
    language: 'English',
  };
  endpoint(
    'POST /marketplace/v1/providers/course',
    { body: { provider_id: 6, courses: list(course, 1) } },
    ({ body, user }) => ({
      coursesIds: body.courses.map(given => {
        const copy: Course = {
          ...findCourse(memory, 401),
          id: 8000 + memory.courses.length,
          name: given.title,
          description: given.description,
          thumbnail: given.thumbnail || null,
          learners: [user.username],
        };
        memory.courses.push(copy);
        return copy.id;
      }),
    }),
  );
}
