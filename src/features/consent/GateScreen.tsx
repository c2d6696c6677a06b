import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { redirectToHomePage } from '#/core/appConfig/appConfigActions';
import { type GateKind, passGate } from '#/features/account/gates';
import { t } from '#/i18n';
import type { DeepLinkData } from '#/navigation/deepLinkData';
import { NavigationService } from '#/navigation/NavigationService';
import { Screen } from '#/navigation/Screen';
import { Button } from '#/ui/Button';

type Props = { redirectToLogin?: boolean; deepLinkData?: DeepLinkData };

const titles = {
  policy: 'standard.Privacy Policy',
  terms: 'standard.Terms & Conditions',
  fields: 'standard.Additional Fields',
} as const;

/** Stands where a learner will accept or complete something, and lets everybody pass until then. */
export const gateScreen = (kind: GateKind) =>
  function GateScreen({ redirectToLogin, deepLinkData }: Props) {
    const dispatch = useDispatch();
    const pass = () => {
      passGate(kind);
      NavigationService.back();
      if (redirectToLogin) dispatch(redirectToHomePage(deepLinkData));
    };
    return (
      <Screen title={t(titles[kind])} modalNavBar modalScreen onBackPress={pass}>
        <View style={styles.page}>
          <Button.Raised label={t('standard._CONTINUE')} onPress={pass} />
        </View>
      </Screen>
    );
  };

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', padding: 24 } });
