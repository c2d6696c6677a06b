import { AssignmentView } from '#/features/assignment/AssignmentView';
import { PlayerQuiz } from '#/features/quiz/PlayerQuiz';
import { SurveyPlayer } from '#/features/quiz/survey/SurveyPlayer';
import type { Stage } from './stage';

export const renderTest = ({ item, navigationBarHeight, playerQuiz }: Stage) => (
  <PlayerQuiz
    ref={playerQuiz}
    quizId={item.id}
    title={item.title}
    description={item.info}
    navigationBarHeight={navigationBarHeight}
  />
);

export const renderSurvey = ({ item, launchParams, trackLo, log, navigationBarHeight }: Stage) =>
  launchParams ? (
    <SurveyPlayer
      item={item}
      surveyPages={launchParams.surveyPages}
      trackLo={trackLo}
      trackSurveyActivity={log}
      navigationBarHeight={navigationBarHeight}
    />
  ) : null;

/** Homework is handed in online. */
export function renderAssignment({ item, launchParams, offlineMode }: Stage) {
  if (offlineMode || !launchParams) return null;
  const { instructions, allow_resubmission, allow_multiple_uploads, submissions } = launchParams;
  const assignment = {
    title: item.title,
    instructions,
    allowResubmission: allow_resubmission,
    allowMultipleUploads: allow_multiple_uploads,
    submissions,
  };
  return <AssignmentView item={assignment} loId={item.id} />;
}
