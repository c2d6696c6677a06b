import type { Ripple } from './contract';

export const ripple: Ripple = color => ({ android_ripple: { color, foreground: true } });
