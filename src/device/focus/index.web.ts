import type { MoveFocus } from './contract';

export const moveFocus: MoveFocus = view => {
  const element = view as unknown as HTMLElement;
  const before = document.activeElement;
  if (element.contains(before)) return () => {};
  element.focus({ preventScroll: true });
  return () => {
    const isFree = element.contains(document.activeElement) || document.activeElement === document.body;
    if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};
