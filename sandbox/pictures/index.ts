import { face, logo, mark, scene } from './drawings';
import { paint } from './paint';
import { looks, person } from './people';
import { type Subject, subjects } from './subjects';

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
export const subject = (name: Subject) => picture('scene', name);
/** Without a scheme, as platforms often write it. The app completes it with https. */
export const barePicture = (kind: Kind, name: string) => picture(kind, name).replace('{origin}', '//{host}');

/** Browsers show drawings. Whoever does not say so gets a landscape. */
export const takesDrawings = (accepted = '') => accepted.includes('image/svg+xml');
export function drawSubject(kind: string, name: string) {
  const draw = (width: number, height: number, shapes: string) =>
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
    );
  if (kind === 'face') {
    const look = looks[name as keyof typeof looks];
    return look && draw(200, 200, `<path d="M0 0H200V200H0Z" fill="#d8ead9"/>${person(100, 88, 1.75, look)}`);
  }
  return name in subjects ? draw(480, 270, subjects[name as Subject]) : undefined;
}

const drawn = new Map<string, Uint8Array>();

export function drawPicture(kind: string, name: string): Uint8Array {
  const key = `${kind} ${name}`;
  const { draw, width, height } = drawings[kind as Kind] ?? drawings.scene;
  const picture = drawn.get(key) ?? paint(draw(name, width, height), width, height);
  drawn.set(key, picture);
  return picture;
}
