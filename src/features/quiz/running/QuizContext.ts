import { createContext } from 'react';

import type { BottomSheetOption } from '#/ui/OptionListItem';
import type {
  AnswerOf,
  QuestionId,
  QuizAnswer,
  QuizAnswerRecord,
  QuizAnswerReview,
  QuizFeedback,
  QuizOptions,
  QuizQuestion,
  QuizUploadFile,
  QuizUserStatus,
} from '../quizRecords';

export type QuizUploadCommand =
  | { type: 'UPLOAD'; id: QuestionId; uploadFile: QuizUploadFile }
  | { type: 'ABORT' }
  | { type: 'DELETE' };

/** What all questions of a page, or of a review, share. */
type QuizContextValue = {
  options?: QuizOptions;
  questionsResp: QuizQuestion[];
  /** The answers that the learner is giving. */
  questionsReq: QuizAnswerRecord[];
  /** Only in a review, which tells what is right. */
  userStatus?: QuizUserStatus;
  uploadFile?: QuizUploadFile;
  /** Of the last request. */
  error?: unknown;
  openBottomSheet: (options: BottomSheetOption[]) => void;
  closeBottomSheet: () => void;
  /** Without an answer the question is open again. */
  onValueChange: (id: QuestionId, answer?: QuizAnswerRecord) => void;
  uploadFileAction: (command: QuizUploadCommand) => void;
};

export const QuizContext = createContext<QuizContextValue>({
  questionsResp: [],
  questionsReq: [],
  openBottomSheet() {},
  closeBottomSheet() {},
  onValueChange() {},
  uploadFileAction() {},
});

/** What the controls of each type of question get. */
export type QuestionAnswerProps = Pick<
  QuizContextValue,
  'options' | 'uploadFile' | 'error' | 'openBottomSheet' | 'closeBottomSheet' | 'uploadFileAction'
> & {
  id: QuestionId;
  questionResp: QuizQuestion;
  questionReq?: QuizAnswerRecord;
  userStatusReview?: QuizAnswerReview;
  feedback?: QuizFeedback;
  disabled: boolean;
  onValueChange: (answer?: QuizAnswerRecord) => void;
};

const isOf = <Type extends QuizAnswer['type']>(type: Type, answer?: QuizAnswer): answer is AnswerOf<Type> =>
  answer?.type === type;

/** The answer to show: the one being given, or in a review the one that was given. */
export function getSelectedAnswer<Type extends QuizAnswer['type']>(
  type: Type,
  { questionReq, questionResp, userStatusReview }: QuestionAnswerProps,
): AnswerOf<Type> | undefined {
  if (isOf(type, questionReq?.userStatus)) return questionReq?.userStatus as AnswerOf<Type>;
  return userStatusReview && isOf(type, questionResp.userStatus) ? questionResp.userStatus : undefined;
}
