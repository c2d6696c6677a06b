import { ScrollView, View } from 'react-native';

import { accessibilityProperties } from '#/core/accessibilityProperties';
import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { isPhoneWithNotch } from '#/theme/Metrics';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { BottomAction } from '#/ui/BottomAction';
import { MAX_WIDTH } from '../QuizDetails';
import type { QuizState } from '../quizReducer';
import { QuizContext } from '../running/QuizContext';
import { QuizQuestionView } from '../running/QuizQuestionView';

const nothing = () => {};
type Props = { title: string; quizReducer: QuizState; quizBackToResults: () => void };

/** All questions of a test that was handed in, with the learner's answers and what is right. */
export function TestReviewAnswers({ title, quizReducer, quizBackToResults }: Props) {
  const styles = useStyles();
  const { options, questions, userStatus } = quizReducer;
  const context = {
    options,
    questionsResp: questions,
    userStatus,
    questionsReq: [],
    openBottomSheet: nothing,
    closeBottomSheet: nothing,
    onValueChange: nothing,
    uploadFileAction: nothing,
  };
  return (
    <View style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Typography typography="title_03" numberOfLines={3} ellipsizeMode="tail" style={styles.text}>
            {title}
          </Typography>
          <View style={styles.line} />
          <Typography typography="title_03" numberOfLines={3} style={styles.text}>
            {t('mobile.Here are your answers:')}
          </Typography>
        </View>
        <QuizContext value={context}>
          {questions.map(({ id }) => (
            <QuizQuestionView key={id} id={id} reviewMode />
          ))}
        </QuizContext>
      </ScrollView>
      <View style={styles.foot}>
        <BottomAction.Single
          {...accessibilityProperties('back-to-result-button', t('test.Back To Results'))}
          label={t('test.Back To Results')}
          onPress={quizBackToResults}
        />
      </View>
    </View>
  );
}

const useStyles = themedStyles(() => ({
  page: { flex: 1 },
  content: { alignSelf: 'center', width: '100%', maxWidth: MAX_WIDTH, gap: 32, paddingBottom: 32 },
  header: { gap: 16, paddingTop: 24, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: designTokens.get('color_border_neutral') },
  text: { color: designTokens.get('color_typography_primary') },
  foot: {
    paddingBottom: isPhoneWithNotch() ? 48 : 24,
    backgroundColor: designTokens.get('color_layout_surface'),
  },
}));
