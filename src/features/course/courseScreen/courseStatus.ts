import * as Courses from '#/core/appConstants/courses';
import type { CourseDetail } from '#/features/learning/courseRecords';
import { courseStatusIs } from '#/features/learning/courseStatusHelpers';
import { type Moment, moment } from '#/i18n/dates';
import type { CourseFacts } from './courseFacts';

const { CourseEnterStatusValue: Enter } = Courses;

export type CourseScreenStatus =
  | typeof Courses.STATUS_COURSE_CANT_ENTER
  | typeof Courses.STATUS_COURSE_PLAY
  | typeof Courses.STATUS_COURSE_ENROLL
  | typeof Courses.STATUS_COURSE_BUY
  | typeof Courses.STATUS_COURSE_LOCK;

export const hasPrice = (price?: number | string | null) => Boolean(price) && Number(price) !== 0;

/** What the page of a course offers. */
export function courseStatus(course?: CourseDetail): CourseScreenStatus | undefined {
  if (!course) return undefined;
  if (course.canEnterReason) return Courses.STATUS_COURSE_CANT_ENTER;
  if (course.inSoftDeadline) return Courses.STATUS_COURSE_PLAY;
  switch (course.enterStatus.status) {
    case Enter.PLAY:
      return Courses.STATUS_COURSE_PLAY;
    case Enter.ENROLL:
    case Enter.IN_WAITING_LIST_ENROLL:
      return Courses.STATUS_COURSE_ENROLL;
    case Enter.IN_WAITING_LIST:
      return hasPrice(course.enterStatus.price) ? Courses.STATUS_COURSE_BUY : Courses.STATUS_COURSE_LOCK;
    case Enter.IN_WAITING_LIST_PLAY:
    case Enter.LOCKED:
      return Courses.STATUS_COURSE_LOCK;
    case Enter.BUY:
      return Courses.STATUS_COURSE_BUY;
    default:
      return undefined;
  }
}

export const isWaitedFor = (course: Pick<CourseDetail, 'enterStatus'>) =>
  courseStatusIs(Enter.IN_WAITING_LIST, course) || courseStatusIs(Enter.IN_WAITING_LIST_PLAY, course);

export const isEntered = (course: CourseDetail) =>
  courseStatusIs(Enter.PLAY, course) && !course.canEnterReason;

export const isCoursePlayable = (course?: CourseDetail) =>
  courseStatus(course) === Courses.STATUS_COURSE_PLAY;

export function isEnrolledNow(
  { enrolled, enrollmentDateStart, enrollmentDateEnd }: CourseDetail,
  now: Moment,
) {
  const hasBegun = !enrollmentDateStart || now.isAfter(moment.utc(enrollmentDateStart));
  const hasEnded = Boolean(enrollmentDateEnd) && !now.isBefore(moment.utc(enrollmentDateEnd));
  return Boolean(enrolled) && hasBegun && !hasEnded;
}

/** A course that belongs to a learning plan is left with the plan alone. */
export const canUnenroll = (course?: CourseDetail) =>
  Boolean(course?.canSelfUnenroll) && !course?.learningPlans.length;

export function isRateable({ course, offlineMode }: CourseFacts) {
  if (!course || offlineMode) return false;
  switch (course.ratingOption) {
    case Courses.COURSE_RATING_ALWAYS:
      return true;
    case Courses.COURSE_RATING_ONLY_ENROLLED:
      return courseStatus(course) === Courses.STATUS_COURSE_PLAY;
    case Courses.COURSE_RATING_ONLY_COMPLETED:
      return course.status === Courses.COMPLETED_COURSE;
    default:
      return false;
  }
}
