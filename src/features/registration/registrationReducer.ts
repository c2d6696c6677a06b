import { cleanUpReducers } from '#/core/state/cleanUp';
import { createReducer } from '#/core/state/createReducer';
import * as Registration from './registrationActions';
import type { AdditionalField } from './registrationMapper';
import type { BranchCodeOption, RegistrationMessage } from './registrationResponse';

export type RegistrationState = {
  sendingRequest: boolean;
  additionalFields: AdditionalField[];
  dropdownBranchCodeValues: BranchCodeOption[];
  /** Why the last registration was refused. */
  message: RegistrationMessage[];
  success: boolean;
  /** The new user finds a link in their e-mail. */
  confirmationNeeded: boolean;
};
const initialState: RegistrationState = {
  sendingRequest: false,
  additionalFields: [],
  dropdownBranchCodeValues: [],
  message: [],
  success: false,
  confirmationNeeded: false,
};

const begin = (state: RegistrationState) => ({ ...state, sendingRequest: true });
const end = (state: RegistrationState) => ({ ...state, sendingRequest: false });
const clear = (state: RegistrationState) => ({ ...end(state), message: [], success: false });

export const registrationReducer = createReducer(initialState, on =>
  on
    .addCase(Registration.getAdditionalFields, state => ({
      ...begin(state),
      additionalFields: [],
      message: [],
    }))
    .addCase(Registration.getAdditionalFieldsSuccess, (state, { payload }) => ({
      ...end(state),
      ...payload,
      message: [],
    }))
    .addCase(Registration.getAdditionalFieldsFailure, state => ({
      ...end(state),
      additionalFields: [],
      message: [],
    }))
    .addCase(Registration.resetRegistrationAdditionalFields, state => ({ ...state, additionalFields: [] }))

    .addCase(Registration.setAdditionalFields, begin)
    .addCases([Registration.setAdditionalFieldsSuccess, Registration.setAdditionalFieldsFailure], end)

    .addCases([Registration.getDropdownBranchCode, Registration.getDropdownBranchCodeFailure], state => ({
      ...end(state),
      dropdownBranchCodeValues: [],
      message: [],
    }))
    .addCase(Registration.getDropdownBranchCodeSuccess, (state, { payload }) => ({
      ...end(state),
      dropdownBranchCodeValues: payload.dropdownBranchCode,
      message: [],
    }))

    .addCase(Registration.register, state => ({ ...begin(state), message: [], success: false }))
    .addCase(Registration.registerSuccess, (state, { payload }) => ({
      ...clear(state),
      success: true,
      confirmationNeeded: payload.registationStatus.confirmationNeeded,
    }))
    .addCase(Registration.registerErrorMsg, (state, { payload }) => ({ ...clear(state), ...payload }))

    .addCase(Registration.quickRegister, state => ({ ...begin(state), success: false }))
    .addCase(Registration.quickRegisterSuccess, state => ({ ...clear(state), success: true }))
    .addCase(Registration.quickRegisterFailure, state => ({ ...end(state), success: false }))

    .addCases([Registration.registerFailure, Registration.resetRegistrationReducer, cleanUpReducers], clear),
);
