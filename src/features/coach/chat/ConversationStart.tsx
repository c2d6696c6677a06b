import { View } from 'react-native';

import { t } from '#/i18n';
import { accentColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Progress } from '#/ui/Progress';
import { CoachAvatar } from './CoachAvatar';

type Props = { isLoading: boolean; isReached: boolean };

/** Stands above the oldest entry. */
export function ConversationStart({ isLoading, isReached }: Props) {
  const styles = useStyles();
  if (isLoading) {
    return (
      <View style={styles.centred}>
        <Progress color={accentColor()} />
      </View>
    );
  }
  if (!isReached) return null;
  return (
    <View style={styles.centred}>
      <Typography typography="body" style={styles.text}>
        {t('mobile.This is the beginning of your conversation with')}
      </Typography>
      <CoachAvatar />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  centred: { alignItems: 'center', gap: 8, padding: 16 },
  text: { textAlign: 'center', color: secondaryTextColor() },
}));
