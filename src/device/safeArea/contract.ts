import type { ReactNode } from 'react';

/** Put around the whole app. */
export type SafeArea = (props: { children: ReactNode }) => ReactNode;

/** How far notches, rounded corners and system bars reach into the window. */
export type UseInsets = () => Record<'top' | 'right' | 'bottom' | 'left', number>;
