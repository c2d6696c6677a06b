import type { SpaceKey } from './contract';

const PRESSED = '[role=checkbox], [role=radio], [role=switch], [role=option], [role=combobox]';

// react-native-web lets it press buttons alone.
export const spaceKey: SpaceKey = {
  presses() {
    document.addEventListener('keydown', event => {
      const { key, target } = event;
      if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED)) return;
      event.preventDefault(); // or the page would scroll
      target.click();
    });
  },
};
