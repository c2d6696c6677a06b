import { readdirSync, readFileSync } from 'node:fs';

import { face, logo, mark, scene } from './drawings';
import { paint } from './paint';
import type { Subject } from './subjects';
import type { Topic } from './topics';

const drawings = {
  /** A landscape: for backgrounds, courses and pages. */
  scene: { draw: scene, width: 480, height: 270 },
  /** A company's name below its sign. */
  logo: { draw: logo, width: 360, height: 240 },
  /** The first letter on a tile. */
  mark: { draw: mark, width: 96, height: 96 },
  /** A portrait. */
  face: { draw: face, width: 200, height: 200 },
};
type Kind = keyof typeof drawings;

/** The address of a picture that the sandbox draws. What it shows follows from the name. */
export const picture = (kind: Kind, name: string) =>
  `{origin}/files/picture/${kind}/${encodeURIComponent(name)}.png`;
export const subject = (name: Subject | Topic) => picture('scene', name);
/** Without a scheme, as platforms often write it. The app completes it with https. */
export const barePicture = (kind: Kind, name: string) => picture(kind, name).replace('{origin}', '//{host}');

const DRAWN = 'sandbox/pictures/drawn';
/** What `scripts/drawings.ts` has made of the subjects, the faces and the documents. */
const drawn = readdirSync(DRAWN);
const painted = new Map<string, Uint8Array>();

/** A drawing if there is one of that name, else what follows from it. */
export function drawPicture(kind: string, name: string): Uint8Array {
  const file = `${kind}-${name}.png`;
  const known = painted.get(file);
  if (known) return known;
  const { draw, width, height } = drawings[kind as Kind] ?? drawings.scene;
  const picture = drawn.includes(file)
    ? readFileSync(`${DRAWN}/${file}`)
    : paint(draw(name, width, height), width, height);
  painted.set(file, picture);
  return picture;
}

/** How many pages of a document are drawn, by the id of its learning object or asset. */
export const countPages = (id: number | string) =>
  drawn.filter(file => file.startsWith(`page-${id}-`)).length;
export const drawPage = (id: string, number: string) =>
  countPages(id) ? drawPicture('page', `${id}-${number}`) : drawPicture('scene', `Page ${number}`);
