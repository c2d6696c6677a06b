import type { RestsUnseen } from './contract';

export const restsUnseen: RestsUnseen = leastHeight =>
  ({ contentVisibility: 'auto', containIntrinsicSize: `auto ${leastHeight}px` }) as object;
