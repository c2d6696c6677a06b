import type { RestsUnseen } from './contract';

export const restsUnseen: RestsUnseen = leastHeight =>
  ({
    contentVisibility: 'auto',
    containIntrinsicSize: `auto ${leastHeight}px`,
    overflowClipMargin: 4, // shows the ring around what the keyboard has come to
  }) as object;
