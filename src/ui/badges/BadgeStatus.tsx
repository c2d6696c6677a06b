import { StyleSheet, View } from 'react-native';

import { Typography } from '#/theme/Typography';
import { partLabel } from '../partLabel';
import { type BadgeTheme, badgeColors } from './badgeColors';

export type BadgeStatusData = { text: string; theme: BadgeTheme };

/** A short word on a coloured ground, such as "new" or "locked". */
export function BadgeStatus({ text, theme, numberOfLines }: BadgeStatusData & { numberOfLines?: number }) {
  const { color, backgroundColor } = badgeColors(theme);
  return (
    <View {...partLabel('container-status-label')} style={[styles.ground, { backgroundColor }]}>
      <View {...partLabel('text-label')}>
        <Typography typography="caption_02" numberOfLines={numberOfLines} style={{ color }}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { padding: 4, borderRadius: 2 } });
