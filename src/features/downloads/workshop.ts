import { generateUUID } from '#/core/commonUtils';
import { files } from '#/device/files';
import { tabs } from '#/device/tabs';

const WORKSHOP = `${files.temporary}packages/`;
let emptied: Promise<void> | undefined;

/** Frees the device of what the end of the app has cut short. Another tab may be at work there. */
export function emptyWorkshop() {
  emptied ??= tabs.asFirst(WORKSHOP, () => files.remove(WORKSHOP)).catch(() => {});
  return emptied;
}

/** Gives the work a folder for what is not whole yet: until it is, nothing in its place on the device changes. */
export async function inWorkshop<Result>(work: (folder: string) => Promise<Result>) {
  await emptyWorkshop();
  const folder = `${WORKSHOP}${generateUUID()}/`;
  try {
    return await work(folder);
  } finally {
    await files.remove(folder);
  }
}
