import { View } from 'react-native';

import { useUnsentNames } from '#/features/progress/useUnsentNames';
import { t } from '#/i18n';
import { accentColor, borderLinesColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Icon } from '#/ui/Icon';
import { Toggle } from '#/ui/Toggle';

export function NetworkModeSwitch({ offline, onSwitch }: { offline: boolean; onSwitch: () => void }) {
  const styles = useStyles();
  const waiting = useUnsentNames('waiting');
  return (
    <View style={styles.row}>
      <Icon name="network" size={24} color={accentColor()} />
      <View style={styles.texts}>
        <Typography typography="body" style={styles.title}>
          {t('webapp.offline mode')}
        </Typography>
        <Typography typography="subtitle" numberOfLines={2} style={styles.description}>
          {waiting
            ? t('mobile.Waiting to be sent: {{names}}', { names: waiting })
            : t('mobile.Manage Network')}
        </Typography>
      </View>
      <Toggle on={offline} onPress={onSwitch} accessibilityLabel={t('webapp.offline mode')} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderColor: borderLinesColor(),
  },
  texts: { flex: 1, marginHorizontal: 24 },
  title: { color: mainTextColor() },
  description: { color: secondaryTextColor() },
}));
