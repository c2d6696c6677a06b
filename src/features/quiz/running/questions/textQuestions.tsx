import { View } from 'react-native';

import { accessibilityProperties } from '#/core/accessibilityProperties';
import { plainText } from '#/core/textOf';
import { t } from '#/i18n';
import { TextInput } from '#/ui/TextInput/TextInput';
import { getSelectedAnswer, type QuestionAnswerProps } from '../QuizContext';
import { isAnswerMissing } from './isAnswerMissing';
import { QuestionComment } from './QuestionComment';
import { useQuestionTypeStyles } from './questionTypeStyles';

const asField = (type: 'text_entry' | 'extended_text') =>
  function TextField(props: QuestionAnswerProps) {
    const { id, questionResp, options, disabled, onValueChange } = props;
    return (
      <TextInput
        {...accessibilityProperties(type, t('dururur.Answer'))}
        label={t('dururur.Answer')}
        question={plainText(questionResp.title)}
        text={getSelectedAnswer(type, props)?.answer ?? ''}
        multiline={type === 'extended_text'}
        mandatory={options?.allAnswersMandatory}
        disabled={disabled}
        error={isAnswerMissing(props) ? t('mobile.The Answer is Required') : undefined}
        onChangeText={answer => onValueChange({ id, userStatus: { type, answer } })}
      />
    );
  };
const Line = asField('text_entry');
const Lines = asField('extended_text');

export function TextEntryQuestion(props: QuestionAnswerProps) {
  const styles = useQuestionTypeStyles();
  return (
    <View style={styles.field}>
      <Line {...props} />
      <QuestionComment>{props.feedback?.comment}</QuestionComment>
    </View>
  );
}

export function ExtendedTextQuestion(props: QuestionAnswerProps) {
  const styles = useQuestionTypeStyles();
  return (
    <View style={styles.field}>
      <Lines {...props} />
    </View>
  );
}
