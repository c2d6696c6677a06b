import {
  ACCENT,
  blob,
  box,
  disc,
  HIGHLIGHT,
  layered,
  line,
  paint,
  pill,
  ring,
  SHADE,
  SOFT_HIGHLIGHT,
  STRONG_HIGHLIGHT,
  within,
} from './pen.mjs';
import { smallPlant } from './plants.mjs';
import {
  alertBadge,
  capitalA,
  lens,
  monitor,
  mug,
  pictureCard,
  smallA,
  textCard,
  textLines,
  videoCard,
  wallAndFloor,
} from './things.mjs';

const room = blob(
  '92,14 48,36 25,90 30,136 58,172 120,189 190,188 240,172 270,130 276,86 258,44 210,26 150,30',
);

export const ServiceNotAvailable = [
  paint('#F6F6F6', room),
  within(room, undefined, wallAndFloor(), monitor({}), smallPlant({ x: 53, y: 171 })),
  paint('#EEE', box(80, 111, 60, 125, 3)),
  paint(ACCENT, ...[69, 78, 88, 97].flatMap(y => [disc(87, y, 3.2), pill(93, 105, y - 1.5, y + 1.5)])),
  paint('#EEE', box(116, 219, 104, 125, 3), box(116, 219, 60, 99, 3)),
  paint(
    ACCENT,
    ...[69, 75, 82, 77, 69, 83, 75, 82, 77, 69, 77, 69].map((top, i) =>
      pill(127 + i * 6.95, 131.3 + i * 6.95, top, 93),
    ),
  ),
  alertBadge(235, 161, 25.3),
];

export const CoursesComputer = [
  paint('#F6F6F6', room),
  within(
    room,
    undefined,
    wallAndFloor(),
    monitor({}),
    smallPlant({ x: 53, y: 171 }),
    textCard(158, 62),
    videoCard(86, 72),
    pictureCard(176, 82),
  ),
];

/** Two circles side by side, and a last layer where they overlap. */
const circles = (x, y, tones, ...overlap) => [
  paint(ACCENT, disc(x - 4, y, 7.5)),
  paint(tones[0], disc(x - 4, y, 7.5)),
  paint(ACCENT, disc(x + 4, y, 7.5)),
  paint(tones[1], disc(x + 4, y, 7.5)),
  ...overlap.map(colour => paint(colour, line(`${x},${y - 6.4},0.2 ${x},${y},7.5 ${x},${y + 6.4},0.2`))),
];
const eye = (x, y, half) => line(`${x - half},${y},0.4 ${x},${y},${half} ${x + half},${y},0.4`);
const LIGHT = [STRONG_HIGHLIGHT, STRONG_HIGHLIGHT];

export const Accessibility = [
  paint('#F6F6F6', room),
  within(
    room,
    undefined,
    wallAndFloor(),
    mug({ x: 246, y: 171, scale: 1.3 }, '#EEE', '#EEE'),
    monitor({}),
    smallPlant({ x: 53, y: 171 }),
    paint('#EEE', box(80, 122, 64, 124, 3)),
    paint('#E2E2E2', eye(101, 94, 18)),
    paint('#FFF', eye(101, 94, 15)),
    ...layered(disc(101, 94, 8), ACCENT, HIGHLIGHT),
    paint('#000', disc(101, 94, 4)),
    paint('#FFF', disc(103.5, 91.5, 1.5)),
    paint('#EEE', box(128, 172, 64, 124, 3)),
    paint('#000', capitalA(133, 70, 15)),
    textLines('#BDBDBD', 2, [133, 146, 92], [133, 142, 98], [133, 144, 104]),
    ...layered(line('163,107 169,116', 4.5), ACCENT, HIGHLIGHT),
    lens(157, 96, 13.5, 10.5, 1.5, smallA(157, 96, 1, '#000')),
    paint(HIGHLIGHT, ring(157, 96, 13.5, 10.5)),
    paint('#EEE', box(178, 220, 64, 124, 3)),
    paint(ACCENT, disc(199, 94, 7)),
    paint('#FFF', box(198, 200, 90, 98), box(195, 198, 93, 95), box(200, 203, 93, 95)),
    circles(189, 75, LIGHT, ACCENT, SHADE),
    circles(209, 75, LIGHT, SOFT_HIGHLIGHT),
    circles(189, 113, LIGHT, ACCENT, SHADE),
    paint('#EEE', line('189,110,0.3 189,113,2.5 189,116,0.3')),
    circles(209, 113, [SHADE, STRONG_HIGHLIGHT], '#EEE'),
  ),
];
