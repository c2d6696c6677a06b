import type { ReactNode } from 'react';
import { View } from 'react-native';

import { designTokens } from '#/theme/designTokens';
import { Typography, type TypographyName } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';

type Props = { title: string; typography?: TypographyName; children?: ReactNode };

/** A part of what a detail screen tells, beneath its heading. */
export function DetailSection({ title, typography = 'title_04', children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View role="heading">
        <Typography typography={typography} numberOfLines={1} style={styles.title}>
          {title}
        </Typography>
      </View>
      {children}
    </View>
  );
}

export const DetailSeparator = () => <View style={useStyles().separator} />;

const useStyles = themedStyles(() => ({
  section: { gap: 8, padding: 16 },
  title: { color: designTokens.get('color_typography_primary') },
  separator: { height: 1, backgroundColor: designTokens.get('color_border_neutral') },
}));
