/** Links of other apps, of messages and of web pages that lead into this one. */
export type Links = {
  /** The link that has started the app. */
  first(): Promise<string | undefined>;
  /** Tells of each link that comes while the app runs. */
  onLink(listener: (link: string) => void): void;
};

/** The way back from the sign-in page of an identity provider, which waits for it. */
export const isAnswer = (link: string) => link.includes('://signed-in');
