import { View } from 'react-native';

import { accessibilityProperties } from '#/core/accessibilityProperties';
import { RadioButton } from '#/ui/selection/RadioButton';
import { labelOf } from '../../Wording';
import { getSelectedAnswer, type QuestionAnswerProps } from '../QuizContext';
import { QuestionComment } from './QuestionComment';
import { useQuestionTypeStyles } from './questionTypeStyles';

export function ChoiceQuestion(props: QuestionAnswerProps) {
  const { id: questionId, questionResp, feedback, disabled, onValueChange } = props;
  const styles = useQuestionTypeStyles();
  const chosen = getSelectedAnswer('choice', props)?.answer;
  return (
    <View style={styles.choices}>
      <RadioButton.Group disabled={disabled}>
        {questionResp.additionalInfo.answers.map(({ id, ...answer }) => (
          <RadioButton
            key={id}
            {...accessibilityProperties(`radio_btn_${id}`, answer.text)}
            {...labelOf(answer)}
            selected={chosen === id}
            onPressRadio={() => onValueChange({ id: questionId, userStatus: { type: 'choice', answer: id } })}
          >
            {feedback?.comments?.[id] && <QuestionComment>{feedback.comments[id]}</QuestionComment>}
          </RadioButton>
        ))}
      </RadioButton.Group>
    </View>
  );
}
