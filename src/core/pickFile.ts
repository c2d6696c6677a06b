import { type Picked, pickers } from '#/device/pickers';

/** A file that the learner hands in. For a photo or a video, `type` is just that word. */
export type PickedFile = { name: string; uri: string; type: string };

const DOCUMENTS = ['image/*', 'audio/*', 'text/plain', 'application/pdf'];

/** Each gives nothing when the learner turned back, or the device has no such picker. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const picked = await pickers.document(DOCUMENTS).catch(() => null);
  return picked ? { name: picked.name, uri: picked.path, type: picked.type } : undefined;
}

async function photoOf(picking: Promise<Picked | null>): Promise<PickedFile | undefined> {
  const picked = await picking.catch(() => null);
  if (!picked) return undefined;
  return { name: picked.name, uri: picked.path, type: picked.type.startsWith('image') ? 'image' : 'video' };
}
export const takePhoto = (purpose: string) => photoOf(pickers.camera(undefined, purpose));
/** The one that was taken for this purpose as Android ended the app behind the camera. */
export const lostPhoto = (purpose: string) => photoOf(pickers.lost(purpose));
