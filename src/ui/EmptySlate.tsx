import { View } from 'react-native';

import { Transition } from '#/device/Transition';
import { t } from '#/i18n';
import { accentColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { EmptyDocument } from './illustrations/legacyIllustrations';

/** Stands where a request has brought no items. It waits a moment, so that it never flashes up between two answers. */
export function EmptySlate({ width, height }: { width: number; height: number }) {
  const styles = useStyles();
  return (
    <Transition
      from={{ opacity: 0 }}
      to={{}}
      delay={500}
      duration={1000}
      style={[styles.slate, { width, height }]}
    >
      <EmptyDocument width={170} height={170} fill={[accentColor()]} />
      <Typography typography="title_03" style={styles.title}>
        {t('mobile.Whoops, there is nothing here')}
      </Typography>
      <View style={styles.footer}>
        <Typography typography="title_05" style={styles.text}>
          {t('mobile.LOOKS_LIKE_THERE’S_NOTHING_FOR_YOU_TO_DO_IN_THIS_AREA_RIGHT_NOW')}
        </Typography>
      </View>
    </Transition>
  );
}

const useStyles = themedStyles(() => ({
  slate: { justifyContent: 'center', alignItems: 'center' },
  title: { textAlign: 'center', color: accentColor() },
  footer: { marginHorizontal: 50 },
  text: { textAlign: 'center', color: secondaryTextColor() },
}));
