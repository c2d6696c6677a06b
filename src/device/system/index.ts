import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { brand, platformApiLevel } from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceInfo } from './contract';

export { isTablet } from './isTablet';

export const os: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

const TALLEST_PLAIN_STATUS_BAR = 24;

export const deviceInfo: DeviceInfo = {
  userAgent: '',
  hasNotch: Constants.statusBarHeight > TALLEST_PLAIN_STATUS_BAR,
  brand: brand ?? '',
  apiLevel: platformApiLevel ?? 0,
  bundleId: applicationId ?? '',
  buildNumber: nativeBuildVersion ?? '',
  version: nativeApplicationVersion ?? '',
};
