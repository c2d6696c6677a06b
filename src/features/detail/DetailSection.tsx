import type { ReactNode } from 'react';
import { View } from 'react-native';

import { designTokens } from '#/theme/designTokens';
import { Typography, type TypographyName } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';

type TitleProps = { typography?: TypographyName; children: string };

export const DetailTitle = ({ typography = 'title_04', children }: TitleProps) => (
  <View role="heading">
    <Typography typography={typography} numberOfLines={1} style={useStyles().title}>
      {children}
    </Typography>
  </View>
);

type Props = { title: string; typography?: TypographyName; children?: ReactNode };

/** A part of what a detail screen tells, beneath its heading. */
export const DetailSection = ({ title, typography, children }: Props) => (
  <View style={useStyles().section}>
    <DetailTitle typography={typography}>{title}</DetailTitle>
    {children}
  </View>
);

export const DetailSeparator = () => <View style={useStyles().separator} />;

const useStyles = themedStyles(() => ({
  section: { gap: 8, padding: 16 },
  title: { color: designTokens.get('color_typography_primary') },
  separator: { height: 1, backgroundColor: designTokens.get('color_border_neutral') },
}));
