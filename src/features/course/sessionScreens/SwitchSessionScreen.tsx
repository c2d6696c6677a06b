import { t } from '#/i18n';
import { useOwnCourse } from '../useOwnCourse';
import { openSessions } from './openSessions';
import { SessionChoice } from './SessionChoice';

/** The sessions that the learner can move to from the one with this id. */
export function SwitchSessionScreen({ oldSessionId }: { oldSessionId: string }) {
  const { course, isReading } = useOwnCourse();
  return (
    <SessionChoice
      title={t('standard.Change Session')}
      isLoading={isReading}
      findSessions={filter => openSessions(course?.sessions, filter).filter(({ isEnrolled }) => !isEnrolled)}
      params={{ isSessionSwitching: true, oldSessionId }}
    />
  );
}
