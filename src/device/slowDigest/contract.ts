/** The digest of a password. It takes long, so that whoever gets hold of one cannot try out millions of passwords. */
export type SlowDigest = {
  /** How much work a new digest shall be. An old one is computed with what was usual in its time. */
  effort: number;
  of(password: string, salt: string, effort: number): Promise<Uint8Array>;
};
