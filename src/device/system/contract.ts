/** The phone or tablet, and the app as it was built. */
export type DeviceInfo = {
  hasNotch: boolean;
  brand: string;
  /** Android's version as developers count it. */
  apiLevel: number;
  bundleId: string;
  buildNumber: string;
  version: string;
};
