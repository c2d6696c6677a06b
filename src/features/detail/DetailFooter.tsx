import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useInsets } from '#/device/safeArea';
import { designTokens } from '#/theme/designTokens';
import { themedStyles } from '#/theme/themedStyles';

/** What stays at the foot of a detail screen, such as the button that enrolls. */
export function DetailFooter({ children }: { children: ReactNode }) {
  return <View style={[useStyles().footer, { paddingBottom: useInsets().bottom || 8 }]}>{children}</View>;
}

const useStyles = themedStyles(() => ({
  footer: {
    padding: 8,
    borderTopWidth: 1,
    borderColor: designTokens.get('color_border_neutral'),
    backgroundColor: designTokens.get('color_layout_surface'),
  },
}));
