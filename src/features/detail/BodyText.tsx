import type { ReactNode } from 'react';

import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { useTheme } from '#/theme/theme';

type Props = { numberOfLines?: number; children: ReactNode };

export function BodyText({ numberOfLines, children }: Props) {
  useTheme();
  return (
    <Typography
      typography="body"
      numberOfLines={numberOfLines}
      ellipsizeMode="tail"
      style={{ color: designTokens.get('color_typography_primary') }}
    >
      {children}
    </Typography>
  );
}
