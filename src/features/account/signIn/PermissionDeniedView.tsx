import { View } from 'react-native';

import { Transition } from '#/device/Transition';
import { t } from '#/i18n';
import { accentColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { RaisedButton } from '#/ui/Button';
import { PermissionDenied } from '#/ui/illustrations/firstIllustrations';

type Props = { width: number; height: number; loading: boolean; onPress: () => void };

/** The platform lets nobody in from this network. */
export function PermissionDeniedView({ width, height, loading, onPress }: Props) {
  const styles = useStyles();
  return (
    <Transition
      from={{ opacity: 0 }}
      to={{}}
      duration={300}
      delay={500}
      style={[styles.view, { width, minHeight: height }]}
    >
      <PermissionDenied fill={[accentColor()]} width={170} height={170} />
      <Typography typography="title_02" style={styles.title}>
        {t('mobile.You do not have permission to access the platform')}
      </Typography>
      <Typography typography="body" style={styles.text}>
        {t(
          'mobile.Unfortunately, you cannot access the platform, Please contact your Administrator for more information',
        )}
      </Typography>
      <View style={styles.button}>
        <RaisedButton
          theme="secondary"
          fullWidth
          upperCase
          label={t('standard.Try again')}
          loading={loading}
          onPress={onPress}
        />
      </View>
    </Transition>
  );
}

const useStyles = themedStyles(() => ({
  view: { alignItems: 'center', padding: 16 },
  title: { marginTop: 16, textAlign: 'center', color: mainTextColor() },
  text: { marginVertical: 16, textAlign: 'center', color: secondaryTextColor() },
  button: { width: '100%', maxWidth: 492 },
}));
