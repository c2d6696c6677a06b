import type { ExternalLinkMessage } from '#/core/appConstants';

/** What a page has sent. Pages speak to themselves as well, so it may be anything. */
export function readMessage<Message>(data: string): Partial<Message> {
  try {
    return JSON.parse(data) ?? {};
  } catch {
    return {};
  }
}

/** The address that a page wants to open outside, if that is what it has sent. */
export function linkIn(data: string): string | undefined {
  const { type, payload } = readMessage<ExternalLinkMessage>(data);
  if (type === 'CLICK_TARGET_BLANK') return payload?.url;
  if (type !== 'CLICK_WINDOW_OPEN_WITH_BLANK_TARGET' || !payload?.url) return undefined;
  return payload.location && absolute(payload.url, payload.location);
}

function absolute(url: string, location: string) {
  if (/^[a-z][\w+.-]*:/i.test(url)) return url;
  const [page = ''] = location.split(/[?#]/);
  const [origin = '', scheme = ''] = /^(\w+:)\/\/[^/]*/.exec(page) ?? [];
  if (url.startsWith('//')) return scheme + url;
  if (url.startsWith('/')) return origin + url;
  return page.slice(0, page.lastIndexOf('/') + 1) + url;
}
