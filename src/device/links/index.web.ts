import type { Links } from './contract';

/**
 * What follows "#/" in the page's address: "#/course/12". It is taken out of the address at once, since it may hold a
 * token, and a reload shall not follow it again.
 */
function takeLink() {
  const { hash, pathname, search } = window.location;
  if (!hash.startsWith('#/')) return undefined;
  history.replaceState(history.state, '', pathname + search);
  return `link://${hash.slice(2)}`;
}

export const links: Links = {
  first: async () => takeLink(),
  onLink(listener) {
    window.addEventListener('hashchange', () => {
      const link = takeLink();
      if (link) listener(link);
    });
  },
};
