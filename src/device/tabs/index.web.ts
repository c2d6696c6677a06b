import type { Tabs } from './contract';

export const tabs: Tabs = {
  async inTurn(name, work) {
    // Browsers have locks on safe addresses alone.
    return navigator.locks ? navigator.locks.request(name, work) : work();
  },
  onWritten(key, listener) {
    window.addEventListener('storage', event => {
      if (event.key === key && event.newValue !== null) listener(event.newValue);
    });
  },
  restart: () => location.reload(),
};
