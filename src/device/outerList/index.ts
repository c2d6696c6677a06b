import type { OuterList } from './contract';

export const outerList: OuterList = () => {};
