import { View } from 'react-native';

import { t } from '#/i18n';
import { Typography } from '#/theme/Typography';
import { Dropdown } from '#/ui/Dropdown/Dropdown';
import { groupLabel } from '#/ui/partLabel';
import { NO_ASSOCIATION_ID } from '../../quizConstants';
import { Wording } from '../../Wording';
import { getSelectedAnswer, type QuestionAnswerProps } from '../QuizContext';
import { isAnswerMissing } from './isAnswerMissing';
import { QuestionComment } from './QuestionComment';
import { useQuestionTypeStyles } from './questionTypeStyles';

export function AssociateQuestion(props: QuestionAnswerProps) {
  const { id: questionId, options, questionResp, feedback, disabled, onValueChange } = props;
  const styles = useQuestionTypeStyles();
  const { answers: items, associations } = questionResp.additionalInfo;
  const partners = getSelectedAnswer('associate', props)?.answers ?? {};

  const onPressChoice = (item: string, partner: string) => {
    const pairs = items.map(({ id }) => [id, id === item ? partner : (partners[id] ?? '')]);
    onValueChange({
      id: questionId,
      userStatus: { type: 'associate', answers: Object.fromEntries(pairs) },
    });
  };
  const halfOf = (item: string) => `${item} ${t('mobile.is associated with')}`;
  return (
    <View style={styles.pairs}>
      {items.map(({ id, ...item }) => (
        <View key={id} {...groupLabel(halfOf(item.text))} style={styles.pair}>
          <Wording {...item} typography="title_05" />
          <Typography typography="body" style={styles.text}>
            {t('mobile.is associated with')}
          </Typography>
          <View style={styles.partner}>
            <Dropdown
              labelText={t('mobile.Choose on option')}
              question={halfOf(item.text)}
              required={options?.allAnswersMandatory}
              disabled={disabled}
              errorMessage={isAnswerMissing(props) ? t('mobile.The Answer is Required') : undefined}
              options={associations.map(association => ({
                idOption: association.id,
                value: association.title,
                emptyOption: association.id === NO_ASSOCIATION_ID,
              }))}
              currentId={partners[id] || undefined}
              onPressChoice={({ idOption }) => onPressChoice(id, idOption)}
            />
          </View>
          <QuestionComment>{feedback?.comments?.[id]}</QuestionComment>
        </View>
      ))}
    </View>
  );
}
