import { useAppState } from '#/core/state/hooks';
import { t } from '#/i18n';
import { openSessions } from './openSessions';
import { SessionChoice } from './SessionChoice';

/** The sessions of the course that one can still subscribe to. */
export function ChooseSessionScreen() {
  const sessions = useAppState(state => state.courseReducer.course?.sessions);
  return (
    <SessionChoice
      title={t('mobile.choose session')}
      findSessions={filter => openSessions(sessions, filter)}
    />
  );
}
