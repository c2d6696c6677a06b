import type { RestsUnseen } from './contract';

/** Views that do not change cost nothing here. */
export const restsUnseen: RestsUnseen = () => ({});
