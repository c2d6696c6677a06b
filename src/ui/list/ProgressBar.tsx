import { View } from 'react-native';

import { t } from '#/i18n';
import { accentColor, progressTrackColor } from '#/theme/colors';
import { themedStyles } from '#/theme/themedStyles';
import { Identifier } from '../Identifier';

type Props = {
  /** From 0 to 100. */
  progress?: number;
  /** Higher, with round ends and a track behind it. */
  alternateStyle?: boolean;
};

export function ProgressBar({ progress = 0, alternateStyle = false }: Props) {
  const styles = useStyles();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('learn.In progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={alternateStyle ? styles.high : styles.bar}
    >
      {alternateStyle && <View style={styles.track} />}
      <Identifier name="progress_bar" />
      <View style={[styles.fill, alternateStyle && styles.round, { width: `${progress}%` }]} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  bar: { height: 2 },
  high: { height: 3 },
  track: {
    position: 'absolute',
    top: 1,
    right: 0,
    left: 0,
    height: 1,
    backgroundColor: progressTrackColor(),
  },
  fill: { height: '100%', backgroundColor: accentColor() },
  round: { borderRadius: 2 },
}));
