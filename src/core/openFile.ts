import { files } from '#/device/files';
import { opener } from '#/device/opener';
import { showNoCompatibleAppAlert } from './alerts';

/** Shows a file of this device in another app. Nothing happens without a file. */
export async function openFile(address = '', fallback = '') {
  const path = address || fallback;
  if (!path || !(await files.stat(path))) return;
  await opener.openFile(path).catch(showNoCompatibleAppAlert);
}
