const UNITS = ['KB', 'MB', 'GB', 'TB'];
const STEP = 1024;

/** A size in kilobytes as learners read it. */
export function kilobyteToSize(kilobytes: number): string {
  if (!(kilobytes > 0)) return '0 Bytes';
  if (kilobytes < 1) return `${Math.round(kilobytes * 1000)} Bytes`;
  const unit = Math.min(Math.floor(Math.log(kilobytes) / Math.log(STEP)), UNITS.length - 1);
  return `${Math.round(kilobytes / STEP ** unit)} ${UNITS[unit]}`;
}

export const bytesToSize = (bytes: number) => kilobyteToSize(bytes / 1000);
