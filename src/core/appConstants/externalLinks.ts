/** A link that a page would open in a window of its own. */
export const CLICK_TARGET_BLANK_EVENT = 'CLICK_TARGET_BLANK';
/** A window that a page's script would open. */
export const CLICK_WINDOW_OPEN_WITH_BLANK_TARGET = 'CLICK_WINDOW_OPEN_WITH_BLANK_TARGET';

/** What a page in a web view tells the app, as JSON, in place of opening a window. */
export type ExternalLinkMessage =
  | { type: typeof CLICK_TARGET_BLANK_EVENT; payload: { url: string } }
  | {
      type: typeof CLICK_WINDOW_OPEN_WITH_BLANK_TARGET;
      /** The address may be relative to where the page is. */
      payload: { url: string; location: string };
    };

/** Run in the page of a SCORM package before it closes, so that the package reports its end. */
export const UNLOAD_SCORM_INJJS = `document.getElementById('sco')?.setAttribute('src', 'about:blank'); true;`;
/** Run there while it stays open, so that the platform has what the package has only noted until then. */
export const COMMIT_SCORM_INJJS = `window.API?.LMSCommit(''); window.API_1484_11?.Commit(''); true;`;
