import { listOf } from '#/core/listOf';
import type { SentText } from '#/core/textOf';
import { toAnswerText } from './answerText';
import type { SurveyAdditionalInfo, SurveyPage, SurveyQuestion, SurveyUserStatus } from './surveyRecords';

type Id = string | number;

const toTitle = (sent?: SentText) => {
  const { text: title, html } = toAnswerText(sent);
  return { title, html };
};
const toLabel = (sent?: SentText) => {
  const { title: label, html } = toTitle(sent);
  return { label, html };
};
export type ServerSurveyQuestion = {
  id_question: Id;
  type: string;
  title: string;
  additional_info?: {
    answers?: { id_answer: Id; text: string }[];
    questions?: { id_scale_item: Id; label: string }[];
    scale?: { id_scale_item: Id; title: string }[];
  } | null;
  user_status?: {
    id_answer?: Id | null;
    id_answers?: Id[] | null;
    answer?: string;
    answers?: Record<string, string>;
  } | null;
};

function toAdditionalInfo({ type, additional_info: info }: ServerSurveyQuestion): SurveyAdditionalInfo {
  const choice = {
    answers: listOf(info?.answers).map(({ id_answer, text }) => ({
      idAnswer: String(id_answer),
      ...toAnswerText(text),
    })),
  };
  switch (type) {
    case 'choice':
      return { singleChoiceAdditionalInfo: choice };
    case 'choice_multiple':
      return { multiChoiceAdditionalInfo: choice };
    case 'inline_choice':
      return { inlineChoiceAdditionalInfo: choice };
    case 'likert_scale': {
      const questions = listOf(info?.questions).map(({ id_scale_item, label }) => ({
        idScaleItem: String(id_scale_item),
        ...toLabel(label),
      }));
      const questionScale = listOf(info?.scale).map(({ id_scale_item, title }) => ({
        idScaleItem: String(id_scale_item),
        ...toTitle(title),
      }));
      return { linkerScaleChoiceAdditionalInfo: { questions, questionScale } };
    }
    default:
      return {};
  }
}

function toUserStatus({ type, user_status: given }: ServerSurveyQuestion): SurveyUserStatus {
  const idAnswer = given?.id_answer == null ? undefined : String(given.id_answer);
  switch (type) {
    case 'choice':
      return { singleChoiceUserStatus: { idAnswer } };
    case 'choice_multiple':
      return { multiChoiceUserStatus: { idAnswers: listOf(given?.id_answers).map(String) } };
    case 'inline_choice':
      return { inlineChoiceUserStatus: { idAnswer } };
    case 'likert_scale':
      return { linkerScaleUserStatus: { answers: given?.answers } };
    case 'extended_text':
      return { freeTextUserStatus: { answer: given?.answer } };
    default:
      return {};
  }
}

const toSurveyQuestion = (question: ServerSurveyQuestion): SurveyQuestion => ({
  idQuestion: String(question.id_question),
  type: question.type,
  ...toTitle(question.title),
  additionalInfo: toAdditionalInfo(question),
  userStatus: toUserStatus(question),
});

export const toSurveyPages = (pages?: ServerSurveyQuestion[][] | null): SurveyPage[] =>
  listOf(pages).map(questions => ({ surveyQuestions: questions.map(toSurveyQuestion) }));
