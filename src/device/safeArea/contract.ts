import type { ReactNode } from 'react';

/** Put around the whole app. */
export type SafeArea = (props: { children: ReactNode }) => ReactNode;

/** How high the window is, with what lies behind the system's bars. React Native's own measure may leave them out. */
export type UseWindowHeight = () => number;

/** How far notches, rounded corners and system bars reach into the window. */
export type UseInsets = () => Record<'top' | 'right' | 'bottom' | 'left', number>;
