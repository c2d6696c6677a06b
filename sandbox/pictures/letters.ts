import { type Point, type Shape, stroke } from './paint';

/** Lines through points of a grid, 4 wide (but for I) and 6 high: "06 20 46" goes from the left foot over the top to the right. */
const LETTERS: Record<string, string[]> = {
  A: ['06 20 46', '14 34'],
  B: ['00 06 36 45 44 33 03', '33 42 41 30 00'],
  C: ['41 30 10 01 05 16 36 45'],
  D: ['00 06 26 44 42 20 00'],
  E: ['40 00 06 46', '03 33'],
  F: ['40 00 06', '03 33'],
  G: ['41 30 10 01 05 16 36 45 43 23'],
  H: ['00 06', '40 46', '03 43'],
  I: ['00 06'],
  J: ['40 45 36 16 05'],
  K: ['00 06', '40 03 46'],
  L: ['00 06 46'],
  M: ['06 00 23 40 46'],
  N: ['06 00 46 40'],
  O: ['10 01 05 16 36 45 41 30 10'],
  P: ['06 00 30 41 42 33 03'],
  Q: ['10 01 05 16 36 45 41 30 10', '34 46'],
  R: ['06 00 30 41 42 33 03', '23 46'],
  S: ['41 30 10 01 02 13 33 44 45 36 16 05'],
  T: ['00 40', '20 26'],
  U: ['00 05 16 36 45 40'],
  V: ['00 26 40'],
  W: ['00 16 23 36 40'],
  X: ['00 46', '40 06'],
  Y: ['00 23 40', '23 26'],
  Z: ['00 40 06 46'],
};

const GAP = 2;
/** Of capital letters, in units. */
export const widthOf = (words: string) =>
  [...words.toUpperCase()].reduce((width, letter) => width + (letter === 'I' ? 0 : 4) + GAP, -GAP);

/** Writes capital letters. */
export const write = (words: string, left: number, top: number, unit: number): Shape[] =>
  [...words.toUpperCase()].map((letter, index) => {
    const start = left + (widthOf(words.slice(0, index)) + GAP) * unit;
    const strokes = (LETTERS[letter] ?? []).flatMap(line => {
      const points = line
        .split(' ')
        .map(([x, y]): Point => [start + Number(x) * unit, top + Number(y) * unit]);
      return points.slice(1).map((point, at) => stroke(points[at] ?? point, point, unit * 0.9));
    });
    const isNear = (x: number, y: number) =>
      x > start - unit && x < start + 5 * unit && y > top - unit && y < top + 7 * unit;
    return (x, y) => (isNear(x, y) ? Math.min(...strokes.map(line => line(x, y))) : 1);
  });
