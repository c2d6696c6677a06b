import { listOf } from '#/core/listOf';
import { textOf } from '#/core/textOf';
import { toAnswerText } from '#/features/learning/answerText';
import { NO_ANSWER_ID, NO_ASSOCIATION_ID } from './quizConstants';
import type {
  QuestionId,
  QuestionType,
  QuizAcknowledge,
  QuizAdditionalInfo,
  QuizAnswer,
  QuizAnswerReview,
  QuizFeedback,
  QuizQuestion,
} from './quizRecords';
import { type ServerUserStatus, toUserStatusAcknowledge } from './quizUserStatusMapper';

type Id = string | number;
type ServerAnswer = {
  id_answer?: Id | null;
  id_answers?: Id[] | Record<string, Id | null> | null;
  answer?: string | null;
  is_correct?: boolean | Record<string, boolean> | null;
  show_user_answers?: boolean;
};
type ServerFeedback = {
  user_score?: number | string | null;
  correct_answer?: Id | null;
  correct_answers?: Id[] | Record<string, Id> | null;
  comments?: Record<string, string> | null;
  comment?: string | null;
};
type ServerQuestion = {
  question: QuestionId;
  question_index: number;
  title?: string | null;
  category?: string;
  time_limit?: number;
  type: QuestionType;
  additional_info?: {
    answers?: { id_answer?: Id | null; text?: string | null }[] | null;
    associations?: { id: Id | null; title?: string | null }[] | null;
  } | null;
  user_status?: ServerAnswer | null;
  feedback?: ServerFeedback | null;
};
export type ServerAcknowledge = {
  page_number?: number | null;
  questions?: ServerQuestion[] | null;
  user_status?: ServerUserStatus | null;
};

const toAdditionalInfo = ({ additional_info: info }: ServerQuestion): QuizAdditionalInfo => ({
  answers: listOf(info?.answers).map(({ id_answer, text }) => ({
    id: id_answer ? String(id_answer) : NO_ANSWER_ID,
    ...toAnswerText(text),
  })),
  associations: listOf(info?.associations).map(({ id, title }) => ({
    id: String(id ?? NO_ASSOCIATION_ID),
    title: toAnswerText(title).text,
  })),
});

const toPairs = (partners: object): Record<string, string> =>
  Object.fromEntries(Object.entries(partners).map(([item, id]) => [item, String(id ?? NO_ASSOCIATION_ID)]));

function toAnswer(
  type: QuestionType,
  { id_answer, id_answers, answer }: ServerAnswer,
  { answers: options }: QuizAdditionalInfo,
): QuizAnswer | undefined {
  switch (type) {
    case 'choice':
    case 'inline_choice':
      return id_answer ? { type, answer: String(id_answer) } : undefined;
    case 'text_entry':
    case 'extended_text':
    case 'upload':
      return answer ? { type, answer: textOf(answer) } : undefined;
    case 'choice_multiple': {
      if (!id_answers) return undefined;
      const unchosen = options.map(({ id }) => [id, false]);
      const chosen = Object.values(id_answers).map(id => [String(id), true]);
      return { type, answers: Object.fromEntries([...unchosen, ...chosen]) };
    }
    case 'associate':
      return id_answers ? { type, answers: toPairs(id_answers) } : undefined;
    case 'fill_in_the_blank':
      return id_answers ? { type, answers: id_answers as Record<string, string> } : undefined;
    default:
      return undefined;
  }
}

function toReview(type: QuestionType, server: ServerAnswer): QuizAnswerReview | undefined {
  const { id_answer, id_answers, answer, is_correct } = server;
  const review = { type, showUserAnswer: server.show_user_answers };
  const isCorrect = is_correct ?? undefined;
  switch (type) {
    case 'choice':
    case 'inline_choice':
      if (!id_answer || is_correct === undefined) return undefined;
      return { ...review, idAnswer: String(id_answer), isCorrect };
    case 'text_entry':
      return answer && is_correct !== undefined ? { ...review, answer, isCorrect } : undefined;
    case 'extended_text':
      return answer ? { ...review, answer } : undefined;
    case 'choice_multiple':
    case 'associate': {
      if (!id_answers || !is_correct) return undefined;
      const isPaired = type === 'associate';
      const idAnswers = isPaired ? toPairs(id_answers) : Object.values(id_answers).map(String);
      return { ...review, idAnswers, isCorrect };
    }
    case 'upload':
      return server.show_user_answers ? { ...review, answer: answer || undefined } : undefined;
    case 'fill_in_the_blank':
      return server.show_user_answers ? { ...review, isCorrect } : undefined;
    default:
      return undefined;
  }
}

function toFeedback(type: QuestionType, server: ServerFeedback): QuizFeedback | undefined {
  const { correct_answer, correct_answers } = server;
  const feedback = { type, userScore: server.user_score, comments: server.comments ?? undefined };
  switch (type) {
    case 'choice':
    case 'inline_choice':
      return correct_answer ? { ...feedback, correctAnswer: String(correct_answer) } : undefined;
    case 'text_entry':
      if (!correct_answer) return undefined;
      return { ...feedback, correctAnswer: String(correct_answer), comment: server.comment || undefined };
    case 'extended_text':
    case 'upload':
      return feedback;
    case 'choice_multiple':
      if (!correct_answers) return undefined;
      return { ...feedback, correctAnswers: Object.values(correct_answers).map(String) };
    case 'associate':
    case 'fill_in_the_blank': {
      if (!correct_answers) return undefined;
      const right = Object.entries(correct_answers).map(([key, value]) => [
        key,
        type === 'associate' ? String(value) : String(value).split(','),
      ]);
      return { ...feedback, correctAnswers: Object.fromEntries(right) };
    }
    default:
      return undefined;
  }
}

function toQuestion(server: ServerQuestion): QuizQuestion {
  const { type, user_status, feedback } = server;
  const additionalInfo = toAdditionalInfo(server);
  return {
    id: server.question,
    index: server.question_index,
    title: textOf(server.title),
    category: server.category,
    timeLimit: server.time_limit,
    additionalInfo,
    type,
    userStatus: toAnswer(type, user_status ?? {}, additionalInfo),
    userStatusReview: toReview(type, user_status ?? {}),
    feedback: feedback ? toFeedback(type, feedback) : undefined,
  };
}

export const toAcknowledge = (server: ServerAcknowledge): QuizAcknowledge => ({
  pageNumber: server.page_number || undefined,
  questions: listOf(server.questions).map(toQuestion),
  userStatus: server.user_status ? toUserStatusAcknowledge(server.user_status) : undefined,
});
