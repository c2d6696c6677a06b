import type { QuizOptions, QuizPlayParams } from './quizRecords';
import { type ServerUserStatus, toUserStatusAcknowledge } from './quizUserStatusMapper';

type ServerSettings = {
  allow_answer_edit?: boolean;
  allow_backtracking?: boolean;
  allow_partial_submission?: boolean;
  completion_counts?: string | number | null;
  hide_user_info?: boolean;
  max_attempts?: number;
  max_manual_score?: number;
  max_score?: number;
  order_type?: string | null;
  pass_mark?: number;
  request_all_answers?: boolean;
  score_type?: string;
  show_average_score?: boolean;
  show_final_score?: boolean;
  show_score_by_category?: boolean;
  time_limit?: number;
  time_option?: string;
};
export type ServerPlayParams = {
  pages_count: number;
  questions_count: number;
  settings?: ServerSettings | null;
  user_status?: ServerUserStatus | null;
};

const ORDERS: Record<string, QuizOptions['orderType']> = {
  1: 'RANDOM',
  2: 'RESTRICTED_SEQUENCE',
  3: 'RANDOM_CATEGORY',
};
const TIMES: Record<string, QuizOptions['timeOption']> = {
  per_test: 'PER_TEST',
  per_question: 'PER_QUESTION',
};

export function toPlayParams(server: ServerPlayParams): QuizPlayParams {
  const settings = server.settings ?? {};
  const counts = settings.show_average_score ? settings.completion_counts : 0;
  const options: QuizOptions = {
    pagesCount: server.pages_count,
    questionsCount: server.questions_count,
    allowAnswerEdit: settings.allow_answer_edit,
    allowBacktracking: Boolean(settings.allow_backtracking),
    allowPartialSubmission: Boolean(settings.allow_partial_submission),
    completionCounts: Number.parseInt(String(counts ?? 0), 10),
    hideUserInfo: Boolean(settings.hide_user_info),
    maxAttempts: settings.max_attempts ?? 0,
    maxManualScore: settings.max_manual_score,
    maxScore: settings.max_score,
    orderType: ORDERS[settings.order_type ?? ''] ?? 'SEQUENCE',
    minScore: settings.pass_mark,
    allAnswersMandatory: Boolean(settings.request_all_answers),
    scoreType: settings.score_type === 'percentage' ? 'PERCENTAGE' : 'ABSOLUTE',
    showAverageScore: Boolean(settings.show_average_score),
    showFinalScore: Boolean(settings.show_final_score),
    showScoreByCategory: Boolean(settings.show_score_by_category),
    timeLimit: settings.time_limit ?? 0,
    timeOption: TIMES[settings.time_option ?? ''] ?? 'NONE',
  };
  return { options, userStatus: toUserStatusAcknowledge(server.user_status ?? {}) };
}
