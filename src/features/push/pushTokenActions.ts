import { requestFamily } from '#/core/requests/family';

const ofDevice = { request: (fcmToken: string) => ({ payload: { fcmToken } }) };

const subscription = requestFamily('VCOACH/SET_PUSH_TOKEN/', ofDevice);
export const {
  'VCOACH/SET_PUSH_TOKEN/REQUEST': VCOACH_SET_PUSH_TOKEN_REQUEST,
  'VCOACH/SET_PUSH_TOKEN/SUCCESS': VCOACH_SET_PUSH_TOKEN_SUCCESS,
  'VCOACH/SET_PUSH_TOKEN/FAILURE': VCOACH_SET_PUSH_TOKEN_FAILURE,
} = subscription.types;
export const {
  request: setPushToken,
  success: setPushTokenSuccess,
  failure: setPushTokenFailure,
} = subscription;

const removal = requestFamily('VCOACH/DELETE_PUSH_TOKEN/', ofDevice);
export const {
  'VCOACH/DELETE_PUSH_TOKEN/REQUEST': VCOACH_DELETE_PUSH_TOKEN_REQUEST,
  'VCOACH/DELETE_PUSH_TOKEN/SUCCESS': VCOACH_DELETE_PUSH_TOKEN_SUCCESS,
  'VCOACH/DELETE_PUSH_TOKEN/FAILURE': VCOACH_DELETE_PUSH_TOKEN_FAILURE,
} = removal.types;
export const {
  request: deletePushToken,
  success: deletePushTokenSuccess,
  failure: deletePushTokenFailure,
} = removal;
