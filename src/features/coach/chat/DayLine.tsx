import { View } from 'react-native';

import { dayText } from '#/i18n/dates';
import { borderLinesColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';

/** Stands above the first entry of a day. */
export function DayLine({ day }: { day: Date }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Typography typography="subtitle" style={styles.day}>
        {dayText(day, 'MMMM Do YYYY')}
      </Typography>
      <View style={styles.line} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8, marginBottom: 16 },
  line: { flex: 1, height: 1, backgroundColor: borderLinesColor() },
  day: { color: secondaryTextColor() },
}));
