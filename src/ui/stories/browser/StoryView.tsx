import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorIconAccentSecondary, colorLayoutSurface } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { tryColors, useTheme } from '#/theme/theme';
import type { Story } from '../story';
import { brandings } from './brandings';
import { KnobsPanel } from './KnobsPanel';
import { useKnobs } from './useKnobs';

type Props = { title: string; story: Story; isWide: boolean; onBackPress: () => void };

export function StoryView({ title, story, isWide, onBackPress }: Props) {
  const { knobs, controls, change } = useKnobs();
  const [hasPanel, setHasPanel] = useState(isWide);
  useTheme();
  const drawn = story.draw(knobs);
  const branding = knobs.select('Branding', brandings, undefined);
  useEffect(() => branding && tryColors(branding), [branding]);

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {!isWide && (
          <Typography typography="title_05" style={styles.action} onPress={onBackPress}>
            Stories
          </Typography>
        )}
        <Typography typography="title_05" style={styles.title} numberOfLines={1}>
          {title}
        </Typography>
        <Typography typography="title_05" style={styles.action} onPress={() => setHasPanel(!hasPanel)}>
          Knobs
        </Typography>
      </View>
      <View style={isWide ? styles.beside : styles.below}>
        <View testID="story" style={styles[story.layout ?? 'centered']}>
          {drawn}
        </View>
        {hasPanel && (
          <View style={isWide ? styles.rightPanel : styles.lowerPanel}>
            <KnobsPanel controls={controls} onChange={change} />
          </View>
        )}
      </View>
    </View>
  );
}

const canvas = { flex: 1, overflow: 'hidden', backgroundColor: '#eceff1' } as const;
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: colorLayoutSurface,
  },
  title: { flex: 1 },
  action: { color: colorIconAccentSecondary },
  beside: { flex: 1, flexDirection: 'row' },
  below: { flex: 1 },
  none: canvas,
  centered: { ...canvas, alignItems: 'center', justifyContent: 'center' },
  stretched: { ...canvas, alignItems: 'stretch', justifyContent: 'center' },
  rightPanel: { width: 280 },
  lowerPanel: { height: '45%' },
});
