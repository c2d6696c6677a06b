import type { SafeArea as Contract, UseInsets } from './contract';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** A page lies between the bars of the browser. */
export const SafeArea: Contract = ({ children }) => children;

export const useInsets: UseInsets = () => NONE;
