import { View } from 'react-native';

import { accentColor } from '#/theme/colors';
import { designTokens } from '#/theme/designTokens';
import { themedStyles } from '#/theme/themedStyles';
import { CoachAvatar } from './CoachAvatar';
import { Pulse } from './Pulse';

/** Stands where the coach's answer will come. */
export function Thinking() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <CoachAvatar />
      <Pulse color={designTokens.get('color_icon_negative')} style={styles.bubble} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 16 },
  bubble: { width: 48, height: 37, borderRadius: 16, backgroundColor: accentColor() },
}));
