import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { AnswerText } from '#/features/learning/answerText';
import type { SurveyQuestion } from '#/features/learning/surveyRecords';
import { t } from '#/i18n';
import { accentColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Dropdown } from '#/ui/Dropdown/Dropdown';
import { groupLabel } from '#/ui/partLabel';
import { ChoiceItem } from '#/ui/selection/ChoiceItem';
import { RadioButton } from '#/ui/selection/RadioButton';
import { TextInput } from '#/ui/TextInput/TextInput';
import { labelOf, Wording } from '../Wording';
import { type SurveyAnswerStatus, toChosen } from './surveyAnswers';

type Props = {
  question: SurveyQuestion;
  value?: SurveyAnswerStatus;
  onChange: (value: SurveyAnswerStatus) => void;
};

/** One question of a survey. Kinds that the app does not know, and choices without options, show nothing. */
export function SurveyQuestionView({ question, value = {}, onChange }: Props) {
  const styles = useStyles();
  const { type, title, html, additionalInfo: info } = question;
  const choices =
    info.singleChoiceAdditionalInfo ?? info.multiChoiceAdditionalInfo ?? info.inlineChoiceAdditionalInfo;
  const options = choices?.answers ?? [];
  const scale = info.linkerScaleChoiceAdditionalInfo;

  if (type === 'title') {
    return <Wording text={title} html={html} typography="title_03" color={accentColor()} />;
  }
  if (type === 'extended_text') {
    return (
      <Question {...question} hint={t('test._QUEST_EXTENDED_TEXT')}>
        <TextInput
          label={t('mobile.Type here the answer')}
          question={title}
          multiline
          text={value.answer ?? ''}
          onChangeText={answer => onChange({ free_text: true, answer })}
        />
      </Question>
    );
  }
  if (type === 'likert_scale' && scale?.questions.length && scale.questionScale.length) {
    return (
      <Question {...question} hint={t('test._QUEST_CHOICE')}>
        {scale.questions.map(({ idScaleItem: statement, label, html }) => (
          <View key={statement} style={styles.statement}>
            <Wording text={label} html={html} typography="link_01" color={mainTextColor()} />
            <SingleChoice
              options={scale.questionScale.map(point => ({
                id: point.idScaleItem,
                text: point.title,
                html: point.html,
              }))}
              label={label}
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
      <Question {...question} hint={t('test._QUEST_CHOICE')}>
        <SingleChoice
          options={options.map(({ idAnswer, ...answer }) => ({ id: idAnswer, ...answer }))}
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
      <Question {...question} hint={t('test._QUEST_CHOICE_MULTIPLE')}>
        {options.map(({ idAnswer, ...answer }) => (
          <ChoiceItem
            key={idAnswer}
            {...labelOf(answer)}
            checked={chosen.includes(idAnswer)}
            onPress={() => toggle(idAnswer)}
          />
        ))}
      </Question>
    );
  }
  return (
    <Question {...question}>
      <View style={styles.dropdown}>
        <Dropdown
          labelText={t('test._QUEST_CHOICE')}
          question={title}
          options={options.map(({ idAnswer, text }) => ({ idOption: idAnswer, value: text }))}
          currentId={value.answer}
          onPressChoice={({ idOption }) => onChange({ answer: idOption })}
        />
      </View>
    </Question>
  );
}

type QuestionProps = Pick<SurveyQuestion, 'title' | 'html'> & { hint?: string; children: ReactNode };
function Question({ title, html, hint, children }: QuestionProps) {
  const styles = useStyles();
  return (
    <View {...groupLabel(title)}>
      <Wording text={title} html={html} typography="title_04" color={mainTextColor()} />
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
  label?: string;
  options: ({ id: string } & AnswerText)[];
  chosen?: string | true;
  onChoose: (id: string) => void;
};
const SingleChoice = ({ label, options, chosen, onChoose }: SingleChoiceProps) => (
  <RadioButton.Group label={label} value={chosen === true ? undefined : chosen} onValueChange={onChoose}>
    {options.map(({ id, ...answer }) => (
      <RadioButton key={id} value={id} {...labelOf(answer)} />
    ))}
  </RadioButton.Group>
);

const useStyles = themedStyles(() => ({
  hint: { marginTop: 5, marginBottom: 8, color: secondaryTextColor() },
  statement: { marginTop: 8 },
  dropdown: { marginTop: 24 },
}));
