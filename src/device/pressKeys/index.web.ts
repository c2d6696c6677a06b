import type { PressKeys } from './contract';

// react-native-web lets them press buttons alone.
const PRESSED: Record<string, string | undefined> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=option], [role=combobox]',
  Enter: '[role=link]:not(a)',
};

export const pressKeys: PressKeys = {
  listen() {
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
