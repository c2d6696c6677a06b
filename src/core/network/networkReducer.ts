import { action } from '#/core/requests/family';
import { createReducer } from '#/core/state/createReducer';

export type NetworkState = { isConnected: boolean };

/** The network has gone, or has come back. */
export const connectionChange = action('CONNECTION_CHANGE', (isConnected: boolean) => ({
  payload: { isConnected },
}));

const initialState: NetworkState = { isConnected: true };

export const network = createReducer(initialState, on =>
  on.addCase(connectionChange, (_, { payload }) => payload),
);
