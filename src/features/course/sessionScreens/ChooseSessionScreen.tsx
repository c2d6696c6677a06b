import { t } from '#/i18n';
import { useOwnCourse } from '../useOwnCourse';
import { openSessions } from './openSessions';
import { SessionChoice } from './SessionChoice';

/** The sessions of the course that one can still subscribe to. */
export function ChooseSessionScreen() {
  const { course, isReading } = useOwnCourse();
  return (
    <SessionChoice
      title={t('mobile.choose session')}
      isLoading={isReading}
      findSessions={filter => openSessions(course?.sessions, filter)}
    />
  );
}
