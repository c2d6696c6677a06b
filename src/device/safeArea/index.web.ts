import { useWindowDimensions } from 'react-native';
import type { SafeArea as Contract, UseInsets, UseWindowHeight } from './contract';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** A page lies between the bars of the browser. */
export const SafeArea: Contract = ({ children }) => children;

export const useInsets: UseInsets = () => NONE;

export const useWindowHeight: UseWindowHeight = () => {
  useWindowDimensions(); // changes with it, but is lower while there is a keyboard
  return globalThis.innerHeight;
};
