import { ScrollView, View } from 'react-native';

import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Metrics } from '#/theme/Metrics';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Button } from '#/ui/Button';
import { Icon } from '#/ui/Icon';
import { MAX_WIDTH } from '../QuizDetails';
import { QUIZ_TRACK_REVIEW_REQUEST, QUIZ_TRACK_START_REQUEST } from '../quizActions';
import type { QuizState } from '../quizReducer';
import { QuestionTitleHtml } from '../running/QuestionTitleHtml';
import { ScorePerCategory } from './ScorePerCategory';
import { TestBanner } from './TestBanner';

type Props = {
  title: string;
  quizReducer: QuizState;
  onReviewPress: () => void;
  onStartPress: () => void;
};

/** How the test went, and what the learner can do now. */
export function TestResultView({ title, quizReducer: quiz, ...props }: Props) {
  const styles = useStyles();
  const { options, userStatus } = quiz;
  const { maxScore, averageUserScore, feedbackMessage } = userStatus ?? {};
  const hasAverage = options?.showAverageScore && maxScore != null && averageUserScore != null;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ minHeight: 1.1 * Metrics.screenHeight }}
    >
      <TestBanner quizReducer={quiz} />
      <View style={styles.body}>
        <Typography typography="title_03" numberOfLines={3} ellipsizeMode="tail" style={styles.text}>
          {title}
        </Typography>
        <View style={styles.summary}>
          {!!feedbackMessage && <QuestionTitleHtml titleHtml={feedbackMessage} />}
          {hasAverage && (
            <Typography typography="title_04" numberOfLines={1} style={styles.text}>
              {`${t('standard.Average score:')} ${averageUserScore}/${maxScore}`}
            </Typography>
          )}
        </View>
        <Buttons quizReducer={quiz} {...props} />
        {options?.showScoreByCategory && <ScorePerCategory scores={userStatus?.scorePerCategory ?? []} />}
      </View>
    </ScrollView>
  );
}

/** Why the test cannot be taken again. */
function blockingNotice({ options, userStatus }: QuizState) {
  const { attemptsConsumed, suspensionTime } = userStatus ?? {};
  if (attemptsConsumed && options?.maxAttempts && attemptsConsumed >= options.maxAttempts) {
    return t('standard.Maximum number of attempts reached!');
  }
  if (!suspensionTime) return undefined;
  const unit = suspensionTime === 1 ? t('dururur.minute') : t('webapp.minutes');
  const reason = t('mobile.Your test is suspended, You will be able to retake your test in');
  return `${reason} ${suspensionTime} ${unit}`;
}

function Buttons({ quizReducer: quiz, onReviewPress, onStartPress }: Omit<Props, 'title'>) {
  const styles = useStyles();
  const { sendingRequest, sendingRequestType, userStatus } = quiz;
  const notice = blockingNotice(quiz);
  const isRunning = (type: string) => sendingRequest && sendingRequestType === type;
  return (
    <View>
      {userStatus?.showResult && (
        <Button.Raised
          label={t('test._TEST_REVIEW_ANSWER')}
          disabled={sendingRequest}
          loading={isRunning(QUIZ_TRACK_REVIEW_REQUEST)}
          onPress={onReviewPress}
          fullWidth
          flush
          upperCase
        />
      )}
      <Button.Raised
        label={t('test.RETAKE THE TEST')}
        theme={userStatus?.showResult ? 'secondary' : 'primary'}
        disabled={notice !== undefined}
        loading={isRunning(QUIZ_TRACK_START_REQUEST)}
        onPress={onStartPress}
        fullWidth
        flush
        upperCase
      />
      {notice && (
        <View style={styles.notice}>
          <Icon name="error" size={20} color={designTokens.get('color_icon_error')} />
          <Typography typography="title_05" numberOfLines={3} style={styles.noticeText}>
            {notice}
          </Typography>
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(() => ({
  body: { alignSelf: 'center', width: '100%', maxWidth: MAX_WIDTH, gap: 16, padding: 16, paddingTop: 24 },
  text: { color: designTokens.get('color_typography_primary') },
  summary: { gap: 8 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  noticeText: { flexShrink: 1, color: designTokens.get('color_typography_error') },
}));
