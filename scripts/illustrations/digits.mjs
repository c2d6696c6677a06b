import { disc, line, moved, paint, shape } from './pen.mjs';

const DIGITS = {
  0: [[...disc(10, 11, 9.5, 11), ...disc(10, 11, 5, 6.6)]],
  3: [
    line('2,4.5 6,2.4 12,2.6 14.5,6 12,9.8 7,10.6', 4.6),
    line('7,10.6 13,11.2 16,15 13,19.2 6,19.8 1.5,17.4', 4.6),
  ],
  4: [
    [
      ...shape('10.5,0 16,0 16,13 19,13 19,17.4 16,17.4 16,22 11,22 11,17.4 0,17.4 0,13.4'),
      ...shape('11,6 5.6,13 11,13'),
    ],
  ],
};
/** Digits 22 high. */
export const digits = (text, colour, place) =>
  moved(
    [...text].map((digit, i) =>
      moved(
        DIGITS[digit].map(part => paint(colour, part)),
        { x: i * 21 },
      ),
    ),
    place,
  );
