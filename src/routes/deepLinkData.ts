/** What a link into the app asks for. */
export type DeepLinkData = {
  /** The kind of target; empty for an empty path. */
  pageIdentifier: string;
  /** The address of the platform that the link belongs to. */
  domainParam?: string;
  /** A signed token to sign in with. */
  tokenParam?: string;
  typeContent?: string;
  idContent?: string;
  action?: string;
  idObject?: string;
  widgetType?: string;
};
