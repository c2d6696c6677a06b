import type { Tabs } from './contract';
import { inTurn } from './queue';

export const tabs: Tabs = {
  // Browsers have locks on safe addresses alone.
  inTurn: async (name, work) => (navigator.locks ? navigator.locks.request(name, work) : inTurn(name, work)),
  onWritten(key, listener) {
    window.addEventListener('storage', event => {
      if (event.key === key && event.newValue !== null) listener(event.newValue);
    });
  },
  restart: () => location.reload(),
};
