import type { SurveyPage, SurveyQuestion } from '#/features/learning/surveyRecords';

/** What a learner answers, in the form of the question's kind. */
export type SurveyAnswerStatus = {
  answer?: string;
  /** The chosen ones are true, the others are missing; or by statement the point on the scale. */
  answers?: Record<string, true | string>;
  multi_choice?: true;
  free_text?: true;
};
/** By question. */
export type SurveyAnswers = Record<string, { user_status: SurveyAnswerStatus }>;

export const toChosen = (ids: string[]) => Object.fromEntries(ids.map(id => [id, true as const]));

/** The answer that the platform has from an earlier visit. */
export function earlierAnswer({ type, userStatus }: SurveyQuestion): SurveyAnswerStatus | undefined {
  switch (type) {
    case 'choice':
    case 'inline_choice': {
      const { idAnswer } = userStatus.singleChoiceUserStatus ?? userStatus.inlineChoiceUserStatus ?? {};
      return idAnswer ? { answer: idAnswer } : undefined;
    }
    case 'choice_multiple': {
      const ids = userStatus.multiChoiceUserStatus?.idAnswers;
      return ids && { multi_choice: true, answers: toChosen(ids) };
    }
    case 'extended_text':
      return { free_text: true, answer: userStatus.freeTextUserStatus?.answer };
    case 'likert_scale':
      return { answers: userStatus.linkerScaleUserStatus?.answers };
    default:
      return undefined;
  }
}

/** Everything that the learner has ever answered, for the end of the survey. */
export function mergeUserStatusWithCurrentTrack(pages: SurveyPage[], current: SurveyAnswers): SurveyAnswers {
  const earlier = pages
    .flatMap(({ surveyQuestions }) => surveyQuestions)
    .flatMap(question => {
      const user_status = earlierAnswer(question);
      return user_status ? [[question.idQuestion, { user_status }]] : [];
    });
  return { ...Object.fromEntries(earlier), ...current };
}
