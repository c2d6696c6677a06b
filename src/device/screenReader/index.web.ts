import type { ScreenReader } from './contract';

const nameOfApp = document.title;

/** It is read by then, and nobody shall come across it a second time. */
const READ_AFTER = 1000;
let end: ReturnType<typeof setTimeout> | undefined;

/** Read aloud whenever its text changes. */
const news = document.createElement('div');
news.setAttribute('aria-live', 'polite');
news.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

export const screenReader: ScreenReader = {
  announce(text) {
    if (!news.isConnected) document.body.append(news);
    news.textContent = text;
    clearTimeout(end);
    end = setTimeout(() => news.replaceChildren(), READ_AFTER);
  },
  nameScreen(title) {
    document.title = title || nameOfApp;
  },
  beginAt(screen) {
    const { activeElement, body } = document;
    if (activeElement !== body && !activeElement?.closest('[inert]')) return;
    const view = screen as unknown as HTMLElement;
    const start = view.querySelector<HTMLElement>('h1') ?? view;
    start.tabIndex = -1;
    start.focus({ preventScroll: true });
  },
};
