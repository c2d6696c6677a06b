import { changePassword, resetPassword } from '#/core/appConfig/appConfigActions';
import type { Feature, Screens } from '#/core/feature';
import { every } from '#/core/requests/bindings';
import { ChangePasswordScreen } from './ChangePasswordScreen';
import { changePasswordSaga, resetPasswordSaga } from './passwordSagas';
import { ResetPwdScreen } from './ResetPwdScreen';

export const screens = {
  ResetPwdScreen: () => ResetPwdScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
} satisfies Screens;

/** A lost password, and one that has to be changed. */
export const password: Feature = {
  bindings: [every(resetPassword, resetPasswordSaga), every(changePassword, changePasswordSaga)],
  screens,
};
