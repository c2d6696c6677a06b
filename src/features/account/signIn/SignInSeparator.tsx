import { View } from 'react-native';

import { secondaryTextColor } from '#/theme/colors';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';

/** A word between two lines, before another way to sign in. */
export function SignInSeparator({ text, isOnImage }: { text: string; isOnImage: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Typography typography="link_02" style={isOnImage ? styles.negative : styles.text}>
        {text}
      </Typography>
      <View style={styles.line} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  line: { flex: 1, height: 1, backgroundColor: designTokens.get('color_border_neutral') },
  text: { marginHorizontal: 12, color: secondaryTextColor() },
  negative: { marginHorizontal: 12, color: designTokens.get('color_button_label_negative') },
}));
