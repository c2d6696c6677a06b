import { View } from 'react-native';

import { ChoiceItem } from '#/ui/selection/ChoiceItem';
import { labelOf } from '../../Wording';
import { getSelectedAnswer, type QuestionAnswerProps } from '../QuizContext';
import { QuestionComment } from './QuestionComment';
import { useQuestionTypeStyles } from './questionTypeStyles';

export function MultipleChoiceQuestion(props: QuestionAnswerProps) {
  const { id: questionId, questionResp, feedback, disabled, onValueChange } = props;
  const styles = useQuestionTypeStyles();
  const chosen = getSelectedAnswer('choice_multiple', props)?.answers ?? {};
  const options = questionResp.additionalInfo.answers;

  const onChecked = (pressed: string) => {
    const flags = options.map(({ id }) => [id, (chosen[id] === true) !== (id === pressed)]);
    const answers = Object.fromEntries(flags);
    onValueChange({ id: questionId, userStatus: { type: 'choice_multiple', answers } });
  };
  return (
    <View style={styles.choices}>
      {options.map(({ id, ...answer }) => (
        <ChoiceItem
          key={id}
          {...labelOf(answer)}
          checked={chosen[id] === true}
          disabled={disabled}
          onPress={() => onChecked(id)}
        >
          {feedback?.comments?.[id] && <QuestionComment>{feedback.comments[id]}</QuestionComment>}
        </ChoiceItem>
      ))}
    </View>
  );
}
