export type Cookies = {
  /**
   * Forgets who is signed in on web pages: the platform's, and those of identity providers. The app's own requests
   * send the same cookies. A browser keeps its pages' cookies to itself, so there they stay.
   */
  clear(): Promise<void>;
};
