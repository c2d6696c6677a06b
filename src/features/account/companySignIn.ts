import type { Feature } from '#/core/feature';
import { SsoLmsScreen } from './SsoLmsScreen';

/** Signing in where the company does, instead of on the platform. */
export const companySignIn: Feature = { screens: { SsoLmsScreen: () => SsoLmsScreen } };
