import type { MomentInput } from 'moment';
import { memo } from 'react';
import { Pressable } from 'react-native';

import { moment } from '#/i18n/dates';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { useTextScale } from '#/theme/textScale';
import { themedStyles } from '#/theme/themedStyles';
import { chosenIf } from '../chosenIf';

type Props = { date: MomentInput; size?: 'medium' | 'small'; selected?: boolean; onPress?: () => void };

/** The day and the month of a date. */
export const CalendarAvatar = memo(({ date, size = 'small', selected = false, onPress }: Props) => {
  const styles = useStyles();
  const textScale = useTextScale();
  const [width, height] = size === 'medium' ? [60, 64] : [54, 50];
  const text = selected ? styles.selectedText : styles.text;
  const day = moment(date);
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      {...(onPress && chosenIf(selected))}
      disabled={!onPress}
      onPress={onPress}
      style={[
        styles.tile,
        { width: width * textScale, height: height * textScale },
        selected && styles.selected,
      ]}
    >
      <Typography typography={size === 'medium' ? 'title_02' : 'title_03'} style={text}>
        {day.format('D')}
      </Typography>
      <Typography typography="title_05" style={text}>
        {day.format('MMM')}
      </Typography>
    </Pressable>
  );
});

const useStyles = themedStyles(() => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: designTokens.get('color_avatar_background_superlight'),
  },
  selected: { backgroundColor: designTokens.get('color_avatar_background_accent') },
  text: { textAlign: 'center', color: designTokens.get('color_typography_primary') },
  selectedText: { textAlign: 'center', color: designTokens.get('color_typography_negative') },
}));
