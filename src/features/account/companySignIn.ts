import type { Feature } from '#/core/feature';
import { latest } from '#/core/requests/bindings';
import { LoginOemScreen } from './LoginOemScreen';
import { loginOemSagas } from './loginOemSagas';
import { SsoLmsScreen } from './SsoLmsScreen';
import { loginOem } from './sessionActions';

/** Signing in where the company does, instead of on the platform. */
export const companySignIn: Feature = {
  bindings: [latest(loginOem, loginOemSagas)],
  screens: { LoginOemScreen: () => LoginOemScreen, SsoLmsScreen: () => SsoLmsScreen },
};
