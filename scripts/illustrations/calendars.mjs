import { fan, halfShrub, lobedBush } from './foliage.mjs';
import { ACCENT, blob, box, HIGHLIGHT, layered, paint, pill, SHADE, shape } from './pen.mjs';
import { cactus, roundBush, smallPlant } from './plants.mjs';
import { alertBadge, calendarSheet } from './things.mjs';

const wall = paint(
  '#F6F6F6',
  blob('96,16 60,40 40,92 50,146 96,180 160,186 222,176 258,136 254,84 224,46 180,36 138,26'),
);
const shelf = paint('#EEE', pill(44, 256, 171, 175));

export const Calendar = [
  wall,
  calendarSheet,
  smallPlant({ x: 70, y: 171 }),
  cactus({ x: 230, y: 171 }),
  shelf,
];

export const DateNotAvailable = [
  wall,
  calendarSheet,
  smallPlant({ x: 70, y: 171 }),
  shelf,
  alertBadge(208, 152, 24),
];

const glass = inset => {
  const [left, right, top, bottom, neck] = [117 + inset, 191 - inset, 52, 186, 3.5 - inset / 2];
  return shape(
    `${left},${top} ${right},${top} ${right},88,26 ${154 + neck},121,6 ${right},154,26 ${right},${bottom} ${left},${bottom} ${left},154,26 ${154 - neck},121,6 ${left},88,26`,
  );
};

export const TimeCounter = [
  paint(
    '#F6F6F6',
    blob(
      '65,100 46,130 52,180 90,192 150,193 214,191 240,168 243,110 224,56 190,18 160,9 132,26 110,72 88,92',
    ),
  ),
  lobedBush({ x: 103, y: 188, scale: 0.92 }),
  lobedBush({ x: 196, y: 192, scale: 0.92 }),
  roundBush({ x: 73, y: 192, scale: 0.88 }, '#EEE', '#E2E2E2'),
  halfShrub({ x: 110, y: 192, scale: 0.9 }),
  fan({ x: 103, y: 179, scale: 0.88 }),
  halfShrub({ x: 213, y: 192, scale: 1.14, isMirrored: true }),
  roundBush({ x: 191, y: 192, scale: 1.02 }, '#FAFAFA', '#EEE'),
  paint('#E2E2E2', glass(0), glass(2)),
  ...layered(
    [pill(106, 203, 50, 56), pill(106, 203, 183, 189), box(109, 113, 56, 183), box(195, 199, 56, 183)].flat(),
    ACCENT,
    HIGHLIGHT,
  ),
  paint(ACCENT, pill(102, 206, 46, 52), pill(102, 206, 186, 192)),
  paint('#FFF', glass(2)),
  ...layered(blob('121,76 132,70 150,71 164,76 142,78'), ACCENT, SHADE),
  paint(
    ACCENT,
    shape(
      '119,74,4 140,78,12 164,73,12 189,74,2 189,88,24 155.5,120,4 154.5,122 153.5,122 152.5,120,4 119,88,24',
    ),
  ),
  paint(ACCENT, shape('153.5,120 154.5,120 155,162,4 174,183,3 134,183,3 153,162,4')),
];
