import { createReducer } from '#/core/state/createReducer';
import { clearCdnData, getCdnDataFailure, getCdnDataSuccess } from './cdnActions';

export type CdnState = {
  /** The signing parameters have been fetched since the app started. */
  stored: boolean;
  expires?: number;
  timestamp?: number;
};
const initialState: CdnState = { stored: false };

export const cdnReducer = createReducer(initialState, on =>
  on
    .addCase(getCdnDataSuccess, (_, { payload }) => ({ ...payload, stored: true }))
    .addCases([getCdnDataFailure, clearCdnData], () => initialState),
);
