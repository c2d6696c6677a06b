import { useEffect } from 'react';
import type { ClassroomSession, WebinarSession } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { useSnackbar } from '#/ui/SnackbarProvider';

const ABOVE_FOOTER = 80;

/** Instructors and tutors take seats, too. */
function isFull({ maxEnroll, enrollment }: Pick<ClassroomSession, 'maxEnroll' | 'enrollment'>) {
  if (!maxEnroll || !enrollment) return false;
  const { countLearners, countInstructors, countTutors } = enrollment;
  return countLearners + countInstructors + countTutors >= maxEnroll;
}

/** Tells what a learner has to know before enrolling: the course is for sale, or the session is full. */
export function useSessionNotices(session?: ClassroomSession | WebinarSession, status?: string) {
  const { showSnackbar, hideSnackbar } = useSnackbar();
  const tell = (label: string) =>
    showSnackbar({ label, duration: 'LONG', actionType: 'NONE', mode: 'EVENT' }, ABOVE_FOOTER);

  useEffect(() => {
    if (!status) return;
    tell(
      t(
        'mobile.You cannot purchase on your mobile app yet, Please purchase courses from the desktop version of your platform, Thank you!',
      ),
    );
  }, [status]);
  useEffect(() => {
    if (status || !session || session.isEnrolled || !isFull(session)) return;
    tell(
      t('mobile.Maximum number of seats reached ({{count}}), You will be placed in waiting list', {
        count: session.maxEnroll ?? 0,
      }),
    );
  }, [session]);
  return { hideNotice: hideSnackbar };
}
