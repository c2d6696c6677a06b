import type { Interaction } from '#/core/database/interactions';
import { type ActionCallbacks, requestFamily } from '#/core/requests/family';

const sendInteractions = requestFamily('PUT_USER_INTERACTIONS_', {
  request: (data: Interaction[], callbacks?: ActionCallbacks<void>) => ({ payload: { data }, callbacks }),
});
export const { PUT_USER_INTERACTIONS_REQUEST, PUT_USER_INTERACTIONS_SUCCESS, PUT_USER_INTERACTIONS_FAILURE } =
  sendInteractions.types;
export const {
  request: putUserInteractions,
  success: putUserInteractionsSuccess,
  failure: putUserInteractionsFailure,
} = sendInteractions;
