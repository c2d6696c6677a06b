import { StyleSheet, View } from 'react-native';

import { t } from '#/i18n';
import { accentColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { EmptySearch } from '#/ui/illustrations/legacyIllustrations';

type Props = { searched: string; titleColor?: string };

export const NoResults = ({ searched, titleColor = mainTextColor() }: Props) => (
  <View style={styles.slate}>
    <EmptySearch width={170} height={170} fill={[accentColor()]} />
    <Typography typography="title_03" style={[styles.text, { color: titleColor }]}>
      {`${t('dururur.No results found')}:${searched}`}
    </Typography>
    <Typography typography="title_05" style={[styles.text, { color: secondaryTextColor() }]}>
      {`${t('standard.Looks like the inputs you provided didn’t return any results')} ${t('mobile.PLEASE_TRY_AGAIN')}`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  slate: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  text: { textAlign: 'center' },
});
