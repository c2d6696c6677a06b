import type { Presses } from './contract';

// react-native-web lets them press buttons alone.
const PRESSED: Record<string, string | undefined> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=option], [role=combobox]',
  Enter: '[role=link]:not(a)',
};

/** The page that opens would else be marked from the place of the first click to its end. */
function keepUnmarked() {
  let isOnControl = false;
  const keep = (event: MouseEvent) => {
    const { detail: count, target } = event;
    if (count > 1) isOnControl && event.preventDefault();
    else isOnControl = target instanceof Element && target.closest('[tabindex="0"]') !== null;
  };
  document.addEventListener('mousedown', keep, { capture: true });
}

export const presses: Presses = {
  listen() {
    keepUnmarked();
    const press = (event: KeyboardEvent) => {
      const { key, target } = event;
      const pressed = PRESSED[key];
      if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
      event.preventDefault(); // or the page would scroll
      event.stopPropagation(); // what lies around it has not been pressed
      target.click();
    };
    document.addEventListener('keydown', press, { capture: true });
  },
};
