import * as Courses from '#/core/appConstants/courses';
import type { ClassroomSession, WebinarSession } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { type Moment, moment } from '#/i18n/dates';
import type { CourseScreenStatus } from './courseStatus';

type Session = ClassroomSession | WebinarSession;

/** Whether learners can still choose it. */
const isOpen = ({ lastSubscriptionDate, dates }: Session, now: Moment) => {
  const lastDay = moment(lastSubscriptionDate || Number.NaN);
  return lastDay.isValid() ? lastDay.isAfter(now) : dates.some(({ date }) => moment(date).isAfter(now));
};

type Offer = {
  status?: CourseScreenStatus;
  type: string;
  sessions?: Session[];
  hasContent: boolean;
  canJoinWebinar: boolean;
};

/** What comes next for the learner; nothing when that is not to be done here. */
export function bottomButtonLabel({ status, type, ...offer }: Offer, now = moment()): string | undefined {
  const { sessions = [] } = offer;
  const hasOpenSession = sessions.some(session => isOpen(session, now));
  const isClassroom = type === 'classroom';
  const isElearning = type === 'elearning';
  switch (status) {
    case Courses.STATUS_COURSE_ENROLL:
      if (isClassroom && hasOpenSession) return t('mobile.choose session');
      return isClassroom || isElearning ? t('standard.Enroll') : undefined;
    case Courses.STATUS_COURSE_PLAY:
      if (isClassroom && hasOpenSession && !sessions.some(({ isEnrolled }) => isEnrolled)) {
        return t('mobile.choose session');
      }
      if (isElearning && offer.hasContent) return t('standard.Start Learning Now');
      return type === 'webinar' && offer.canJoinWebinar ? t('standard.join the webinar') : undefined;
    case Courses.STATUS_COURSE_BUY:
      return isClassroom && hasOpenSession ? t('mobile.browse sessions') : undefined;
    default:
      return undefined;
  }
}
