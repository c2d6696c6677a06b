import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { mainTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { KeyboardAwareScrollView } from '#/ui/KeyboardAwareScrollView';

type Props = { title: string; text?: string; picture?: ReactNode; children?: ReactNode };

const WIDEST = 720;

/** One step on the way to a signature. */
export const SignatureView = ({ title, text, picture, children }: Props) => (
  <KeyboardAwareScrollView contentContainerStyle={styles.column}>
    {picture}
    <Typography typography="title_03" style={{ textAlign: 'center', color: mainTextColor() }}>
      {title}
    </Typography>
    {!!text && (
      <Typography typography="body" style={{ marginBottom: 16, textAlign: 'center', color: mainTextColor() }}>
        {text}
      </Typography>
    )}
    {children}
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '100%',
    maxWidth: WIDEST,
    padding: 24,
  },
});
