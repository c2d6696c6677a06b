import { View } from 'react-native';

import { plainText } from '#/core/textOf';
import { t } from '#/i18n';
import { Dropdown } from '#/ui/Dropdown/Dropdown';
import { NO_ANSWER_ID } from '../../quizConstants';
import { getSelectedAnswer, type QuestionAnswerProps } from '../QuizContext';
import { isAnswerMissing } from './isAnswerMissing';
import { QuestionComment } from './QuestionComment';
import { useQuestionTypeStyles } from './questionTypeStyles';

export function InlineChoiceQuestion(props: QuestionAnswerProps) {
  const {
    id: questionId,
    options,
    questionResp,
    userStatusReview,
    feedback,
    disabled,
    onValueChange,
  } = props;
  const styles = useQuestionTypeStyles();
  return (
    <View style={styles.dropdown}>
      <Dropdown
        labelText={t('mobile.Choose on option')}
        question={plainText(questionResp.title)}
        required={options?.allAnswersMandatory}
        disabled={disabled}
        errorMessage={isAnswerMissing(props) ? t('mobile.The Answer is Required') : undefined}
        options={questionResp.additionalInfo.answers.map(({ id, text }) => ({
          idOption: id,
          value: text,
          emptyOption: id === NO_ANSWER_ID,
        }))}
        currentId={getSelectedAnswer('inline_choice', props)?.answer}
        onPressChoice={({ idOption }) =>
          onValueChange({ id: questionId, userStatus: { type: 'inline_choice', answer: idOption } })
        }
      />
      <QuestionComment>{feedback?.comments?.[userStatusReview?.idAnswer ?? '']}</QuestionComment>
    </View>
  );
}
