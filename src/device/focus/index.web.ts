import type { View } from 'react-native';

import { screenReader } from '../screenReader';
import type { KeepCaret, KeepFocus, MoveFocus } from './contract';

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

/**
 * A press leaves an unseen caret in the text that it meets. Out of reach, Chromium looks for another place for it through all
 * that follows, whenever something is laid out.
 */
function dropCaret(view: HTMLElement) {
  const selection = getSelection();
  if (selection?.isCollapsed && view.contains(selection.anchorNode)) selection.removeAllRanges();
}

export const keepFocus: KeepFocus = scene => {
  const view = scene as unknown as HTMLElement;
  dropCaret(view);
  const before = document.activeElement;
  // A field would bring up the keyboard of a phone.
  const isKept = before instanceof HTMLElement && !before.matches('input, textarea');
  if (!isKept || !view.contains(before)) return () => {};
  const around: Element[] = [];
  for (let at: Element | null = before; at && view.contains(at); at = at.parentElement) around.push(at);
  return () => {
    const { activeElement, body } = document;
    if (activeElement !== body && !activeElement?.closest('[inert]')) return;
    if (before.isConnected) return before.focus({ preventScroll: true });
    // A button that has done its work may be gone. The keyboard goes on where it was.
    const place = around.find(({ isConnected }) => isConnected);
    if (place) screenReader.beginAt(place as unknown as View);
  };
};

export const keepCaret: KeepCaret = field => {
  const input = field as unknown as HTMLInputElement;
  if (document.activeElement !== input) return;
  const { selectionStart, selectionEnd } = input;
  input.getBoundingClientRect(); // has Chromium lay out the other kind of field, which puts the caret to the front
  input.setSelectionRange(selectionStart, selectionEnd);
};
