import type { AnswerText } from './answerText';

type Answer = { idAnswer: string } & AnswerText;
type ScaleItem = { idScaleItem: string; html?: string };

/** What belongs to a question, by its kind: the others have an empty record. */
export type SurveyAdditionalInfo = {
  singleChoiceAdditionalInfo?: { answers: Answer[] };
  multiChoiceAdditionalInfo?: { answers: Answer[] };
  inlineChoiceAdditionalInfo?: { answers: Answer[] };
  linkerScaleChoiceAdditionalInfo?: {
    questions: (ScaleItem & { label: string })[];
    questionScale: (ScaleItem & { title: string })[];
  };
};

/** What the learner has answered so far. */
export type SurveyUserStatus = {
  singleChoiceUserStatus?: { idAnswer?: string };
  multiChoiceUserStatus?: { idAnswers: string[] };
  inlineChoiceUserStatus?: { idAnswer?: string };
  linkerScaleUserStatus?: { answers?: Record<string, string> };
  freeTextUserStatus?: { answer?: string };
};

export type SurveyQuestion = {
  idQuestion: string;
  /** "title" is a heading without answers. */
  type: string;
  title: string;
  /** The title, where a picture belongs to it. */
  html?: string;
  additionalInfo: SurveyAdditionalInfo;
  userStatus: SurveyUserStatus;
};
export type SurveyPage = { surveyQuestions: SurveyQuestion[] };
