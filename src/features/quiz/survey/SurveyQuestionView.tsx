import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { SurveyQuestion } from '#/features/learning/surveyRecords';
import { t } from '#/i18n';
import { accentColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Dropdown } from '#/ui/Dropdown/Dropdown';
import { ChoiceItem } from '#/ui/selection/ChoiceItem';
import { RadioButton } from '#/ui/selection/RadioButton';
import { TextInput } from '#/ui/TextInput/TextInput';
import { type SurveyAnswerStatus, toChosen } from './surveyAnswers';

type Props = {
  question: SurveyQuestion;
  value?: SurveyAnswerStatus;
  onChange: (value: SurveyAnswerStatus) => void;
};

/** One question of a survey. Kinds that the app does not know, and choices without options, show nothing. */
export function SurveyQuestionView({ question, value = {}, onChange }: Props) {
  const styles = useStyles();
  const { type, title, additionalInfo: info } = question;
  const choices =
    info.singleChoiceAdditionalInfo ?? info.multiChoiceAdditionalInfo ?? info.inlineChoiceAdditionalInfo;
  const options = choices?.answers ?? [];
  const scale = info.linkerScaleChoiceAdditionalInfo;

  if (type === 'title') {
    return (
      <Typography typography="title_03" style={styles.heading}>
        {title}
      </Typography>
    );
  }
  if (type === 'extended_text') {
    return (
      <Question title={title} hint={t('test._QUEST_EXTENDED_TEXT')}>
        <TextInput
          label={t('mobile.Type here the answer')}
          multiline
          text={value.answer ?? ''}
          onChangeText={answer => onChange({ free_text: true, answer })}
        />
      </Question>
    );
  }
  if (type === 'likert_scale' && scale?.questions.length && scale.questionScale.length) {
    return (
      <Question title={title} hint={t('test._QUEST_CHOICE')}>
        {scale.questions.map(({ idScaleItem: statement, label }) => (
          <View key={statement} style={styles.statement}>
            <Typography typography="link_01" style={styles.title}>
              {label}
            </Typography>
            <SingleChoice
              options={scale.questionScale.map(point => ({ id: point.idScaleItem, text: point.title }))}
              chosen={value.answers?.[statement]}
              onChoose={point => onChange({ answers: { ...value.answers, [statement]: point } })}
            />
          </View>
        ))}
      </Question>
    );
  }
  if (!options.length) return null;

  if (type === 'choice') {
    return (
      <Question title={title} hint={t('test._QUEST_CHOICE')}>
        <SingleChoice
          options={options.map(({ idAnswer, text }) => ({ id: idAnswer, text }))}
          chosen={value.answer}
          onChoose={answer => onChange({ answer })}
        />
      </Question>
    );
  }
  if (type === 'choice_multiple') {
    const chosen = Object.keys(value.answers ?? {});
    const toggle = (id: string) => {
      const ids = chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id];
      onChange({ multi_choice: true, answers: toChosen(ids) });
    };
    return (
      <Question title={title} hint={t('test._QUEST_CHOICE_MULTIPLE')}>
        {options.map(({ idAnswer, text }) => (
          <ChoiceItem
            key={idAnswer}
            label={text}
            checked={chosen.includes(idAnswer)}
            onPress={() => toggle(idAnswer)}
          />
        ))}
      </Question>
    );
  }
  return (
    <Question title={title}>
      <View style={styles.dropdown}>
        <Dropdown
          labelText={t('test._QUEST_CHOICE')}
          options={options.map(({ idAnswer, text }) => ({ idOption: idAnswer, value: text }))}
          currentId={value.answer}
          onPressChoice={({ idOption }) => onChange({ answer: idOption })}
        />
      </View>
    </Question>
  );
}

function Question({ title, hint, children }: { title: string; hint?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View>
      <Typography typography="title_04" style={styles.title}>
        {title}
      </Typography>
      {hint && (
        <Typography typography="link_02" style={styles.hint}>
          {hint}
        </Typography>
      )}
      {children}
    </View>
  );
}

type SingleChoiceProps = {
  options: { id: string; text: string }[];
  chosen?: string | true;
  onChoose: (id: string) => void;
};
const SingleChoice = ({ options, chosen, onChoose }: SingleChoiceProps) => (
  <RadioButton.Group value={chosen === true ? undefined : chosen} onValueChange={onChoose}>
    {options.map(({ id, text }) => (
      <RadioButton key={id} value={id} label={text} />
    ))}
  </RadioButton.Group>
);

const useStyles = themedStyles(() => ({
  heading: { color: accentColor() },
  title: { color: mainTextColor() },
  hint: { marginTop: 5, marginBottom: 8, color: secondaryTextColor() },
  statement: { marginTop: 8 },
  dropdown: { marginTop: 24 },
}));
