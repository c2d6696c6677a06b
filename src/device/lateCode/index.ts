import type { LateCode } from './contract';

/** All of the app is on the phone. */
export const lateCode: LateCode = part => async () => {
  await part();
};
