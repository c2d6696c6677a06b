import { changePassword, resetPassword } from '#/core/appConfig/appConfigActions';
import type { Feature } from '#/core/feature';
import { latest } from '#/core/requests/bindings';
import { AppIntroScreen } from './AppIntroScreen';
import { ChangePasswordScreen } from './ChangePasswordScreen';
import { MultiDomainSelectorScreen } from './MultiDomainSelectorScreen';
import { MyProfileDetailsScreen } from './MyProfileDetailsScreen';
import { MyProfileScreen } from './MyProfileScreen';
import { changePasswordSaga, resetPasswordSaga } from './passwordSagas';
import { ResetPwdScreen } from './ResetPwdScreen';

/** What users do with their account beside signing in and out. */
export const accountForms: Feature = {
  bindings: [latest(resetPassword, resetPasswordSaga), latest(changePassword, changePasswordSaga)],
  screens: {
    AppIntroScreen: () => AppIntroScreen,
    ResetPwdScreen: () => ResetPwdScreen,
    ChangePasswordScreen: () => ChangePasswordScreen,
    MultiDomainSelectorScreen: () => MultiDomainSelectorScreen,
    MyProfileScreen: () => MyProfileScreen,
    MyProfileDetailsScreen: () => MyProfileDetailsScreen,
  },
};
