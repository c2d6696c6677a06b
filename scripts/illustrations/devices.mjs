import {
  ACCENT,
  blob,
  box,
  disc,
  LIGHT_SKIN_SHADE,
  limb,
  line,
  moved,
  PALE_SHADE,
  paint,
  pill,
  shape,
} from './pen.mjs';

const SKIN = '#FFD6CF';

const PHONE = { x: 99.5, y: 43, turn: -15 };

/** A hand holds a phone, whose screen is drawn upright: 50 wide and 100 high, its upper left corner at the origin. */
const phoneInHand = (...onScreen) => [
  paint('#F6F6F6', blob('74,26 54,48 52,96 76,146 124,176 176,180 226,162 249,116 222,78 172,62 122,38')),
  ['#EEE', PALE_SHADE].map(colour =>
    paint(
      colour,
      blob(
        '78,61 70,76 76,98 72,126 90,156 124,170 160,168 182,146 204,132 206,106 188,92 160,96 126,92 96,72',
      ),
    ),
  ),
  paint(SKIN, shape('126,128,6 168,120,10 176,142,14 164,170,10 166,197,2 124,197,2 122,160,8')),
  moved(
    [
      paint(ACCENT, box(-2.5, 52.5, -3.5, 103.5, 7)),
      paint('#FFF', box(0, 50, 0, 100, 5)),
      paint(ACCENT, shape('10,-1 40,-1 40,5,3 10,5,3')),
      ...onScreen,
    ],
    PHONE,
  ),
  paint(
    SKIN,
    shape('124,100,5 133,97,5 137,104,4 136,124,10 146,146,12 144,197,2 112,197,2 104,158,12 114,128,8'),
  ),
  moved(
    [
      paint(SKIN, limb('62,29,14 45,25,13'), limb('63,45,14.5 43.5,42,13.5'), limb('62,61,14 45,59,13')),
      paint(LIGHT_SKIN_SHADE, line('58.2,58,0.3 59,60.5,0.8 58.4,63,0.3')),
    ],
    PHONE,
  ),
  paint(LIGHT_SKIN_SHADE, line('137,126,0.3 143,141,1 144,164,0.3')),
];

export const Mobile = phoneInHand(paint('#EEE', box(3, 47, 14, 42, 3), box(3, 47, 46, 74, 3)));

const corner = (x, y, toRight, toBottom, size) =>
  shape(
    `${x},${y} ${x + toRight * size},${y} ${x + toRight * size},${y + toBottom * 1.4} ${x + toRight * 1.4},${y + toBottom * 1.4} ${x + toRight * 1.4},${y + toBottom * size} ${x},${y + toBottom * size}`,
  );
const corners = (left, right, top, bottom, size) => [
  corner(left, top, 1, 1, size),
  corner(right, top, -1, 1, size),
  corner(left, bottom, 1, -1, size),
  corner(right, bottom, -1, -1, size),
];

export const RecordScreen = phoneInHand(
  paint('#EEE', box(6, 44, 11, 90)),
  paint('#9E9E9E', ...corners(3, 47, 8, 93, 8), ...corners(15, 35, 41, 58, 6)),
  paint(ACCENT, disc(12, 17, 2.5)),
  paint('#747474', pill(16.5, 24, 15.2, 18.8)),
);
