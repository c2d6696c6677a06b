/** The phone or tablet, and the app as it was built. */
export type DeviceInfo = {
  /** How web views introduce themselves. Empty until it has been asked for, right after the start. */
  userAgent: string;
  hasNotch: boolean;
  brand: string;
  /** Android's version as developers count it. */
  apiLevel: number;
  bundleId: string;
  buildNumber: string;
  version: string;
};
