import { useContext } from 'react';
import {
  initialWindowMetrics,
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from 'react-native-safe-area-context';

import type { SafeArea as Contract, UseInsets, UseWindowHeight } from './contract';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

export const SafeArea: Contract = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

export const useInsets: UseInsets = () => useContext(SafeAreaInsetsContext) ?? NONE;

export const useWindowHeight: UseWindowHeight = () => useContext(SafeAreaFrameContext)?.height ?? 0;
