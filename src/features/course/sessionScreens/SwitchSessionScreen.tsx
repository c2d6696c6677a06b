import { useAppState } from '#/core/state/hooks';
import { t } from '#/i18n';
import { openSessions } from './openSessions';
import { SessionChoice } from './SessionChoice';

/** The sessions that the learner can move to from the one with this id. */
export function SwitchSessionScreen({ oldSessionId }: { oldSessionId: string }) {
  const sessions = useAppState(state => state.courseReducer.course?.sessions);
  return (
    <SessionChoice
      title={t('standard.Change Session')}
      findSessions={filter => openSessions(sessions, filter).filter(({ isEnrolled }) => !isEnrolled)}
      params={{ isSessionSwitching: true, oldSessionId }}
    />
  );
}
