import { cleanUpReducers } from '#/core/state/cleanUp';
import { createReducer } from '#/core/state/createReducer';
import {
  getAdditionalFields,
  getAdditionalFieldsFailure,
  getAdditionalFieldsSuccess,
  resetRegistrationAdditionalFields,
} from './registrationActions';
import type { AdditionalField } from './registrationMapper';

export type RegistrationState = { sendingRequest: boolean; additionalFields: AdditionalField[] };
const initialState: RegistrationState = { sendingRequest: false, additionalFields: [] };

export const registrationReducer = createReducer(initialState, on =>
  on
    .addCase(getAdditionalFields, () => ({ sendingRequest: true, additionalFields: [] }))
    .addCase(getAdditionalFieldsSuccess, (_, { payload }) => ({ ...payload, sendingRequest: false }))
    .addCase(getAdditionalFieldsFailure, () => initialState)
    .addCase(resetRegistrationAdditionalFields, state => ({ ...state, additionalFields: [] }))
    .addCase(cleanUpReducers, state => ({ ...state, sendingRequest: false })),
);
