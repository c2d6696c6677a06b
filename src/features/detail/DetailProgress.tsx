import { View } from 'react-native';

import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Progress } from '#/ui/Progress';

export type DetailProgressData = {
  numberOfItems: number;
  numberOfCompletedItems: number;
  /** From 0 to 100. */
  percentageOfCompletion: number;
};

/** How far the learner is in a course or a learning plan. */
export function DetailProgress({ numberOfItems, ...done }: DetailProgressData) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View aria-hidden>
        <Progress
          size={24}
          thickness={3}
          indeterminate={false}
          progress={done.percentageOfCompletion / 100}
          color={designTokens.get('color_icon_accent')}
          unfilledColor={designTokens.get('color_border_neutral')}
        />
      </View>
      <Typography typography="title_05" style={styles.text}>{`${done.percentageOfCompletion}%`}</Typography>
      <View style={styles.line} />
      <Typography typography="body" style={styles.text}>
        {`${done.numberOfCompletedItems}/${numberOfItems} ${t('mobile.lessons completed')}`}
      </Typography>
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 0 },
  text: { flexShrink: 1, color: designTokens.get('color_typography_primary') },
  line: { width: 1, height: 16, backgroundColor: designTokens.get('color_border_neutral') },
}));
