import {
  ACCENT,
  arc,
  blob,
  box,
  disc,
  layered,
  line,
  moved,
  PALE_SHADE,
  paint,
  path,
  pill,
  ring,
  SHADE,
  STRONG_HIGHLIGHT,
  shape,
  stroke,
  within,
} from './pen.mjs';
import { oakLeaf } from './plants.mjs';
import { openEnvelope, textLines } from './things.mjs';

export const EmailSent = [
  paint('#F6F6F6', blob('96,18 62,44 50,96 62,148 108,182 168,188 224,164 250,116 240,66 200,40 148,30')),
  oakLeaf([116, 140], [54, 70], 21),
  oakLeaf([200, 140], [262, 84], 20),
  openEnvelope({ x: 99, y: 43 }),
];

const mailPlant = {
  hindmost: [line('186,192,1 196,160,13 205,143,0.4'), line('184,190,1 174,180,9 167,170,0.4')],
  upperLeft: line('184,190,1 176,168,3 164,156,14 145,148,0.4'),
  upperRight: line('187,192,1 200,174,13 207,152,0.4'),
  right: line('188,193,1 206,176,11 224,164,10 243,152,0.4'),
  lowerLeft: line('184,192,1 170,182,13 153,170,0.4'),
  lowerRight: line('188,195,1 206,186,11 225,180,0.4'),
  left: line('183,194,1 164,190,9 146,182,9 129,166,0.4'),
};

const DOTS = { 'stroke-dasharray': '0.74,4.44' };
const trail = stroke(
  '#C4C4C4',
  1.1,
  path('172,97 160,80 146,74 124,92 102,104 79,107 56,98 40,80 38,56 54,38 78,28 103,24 114,25'),
);

/** A wing of a moth, which spreads upwards from the origin. */
const WING = path('0,0 -6,-4.4 -9,-10 -5.8,-13.6 -0.4,-11.8 2,-6.8 5.6,-7.8 7.2,-4.6 4.6,-1.4 0,0');

export const NoEmail = [
  paint(
    '#F6F6F6',
    blob(
      '70,48 54,74 56,120 82,166 130,190 190,194 240,166 261,110 256,44 227,14 190,22 156,50 120,64 92,54',
    ),
  ),
  ...layered(mailPlant.hindmost.flat(), '#EEE', PALE_SHADE),
  ...layered(mailPlant.upperRight, '#EEE', PALE_SHADE),
  paint('#EEE', mailPlant.right),
  ...layered(mailPlant.lowerLeft, '#EEE', PALE_SHADE),
  paint('#EEE', mailPlant.lowerRight),
  ...layered(mailPlant.upperLeft, '#EEE', PALE_SHADE),
  paint('#EEE', mailPlant.left),
  paint(ACCENT, shape('141,75,18 234,75,18 234,118 141,118')),
  paint('#000', shape('143,77,16.5 176,77,16.5 176,116 143,116')),
  paint(ACCENT, pill(127, 193, 115, 118), box(182, 187, 118, 190), box(170, 199, 190, 196, 2)),
  paint(STRONG_HIGHLIGHT, shape(`${arc(195, 95, 5, -45, 255)} 200.4,69,1 222,74.5,2 218,82.5,2 203.6,80`, 1)),
  { ...trail, attributes: { ...trail.attributes, ...DOTS } },
  moved(paint('#707070', WING), { x: 125, y: 19, turn: 112, isMirrored: false }),
  moved(paint('#E2E2E2', WING), { x: 125, y: 19, turn: -22 }),
];

const squiggle = path('84,80 86,75 89,79 92,74 94,80 97,76');

export const NoNotifications = [
  paint(
    '#F6F6F6',
    blob('60,80 44,104 50,144 88,172 150,179 214,168 252,130 257,80 242,42 214,29 180,40 150,70 110,80'),
  ),
  paint('#CECECE', ring(72, 83, 21, 14)),
  paint('#CECECE', ring(107, 119, 8.5, 5)),
  paint('#CECECE', shape('82,104 104,104 104,112 100,119 104,126 109,150,5 89,152,5')),
  paint('#E2E2E2', shape('69,56,9 113,60,2 188,24 191,24 191,137 188,137 113,104,2 69,109,9')),
  paint(
    '#BDBDBD',
    line('116,92 150,91 187,88', 1),
    disc(92, 95.5, 5),
    ...[118, 130, 145, 164, 182].map(x => disc(x, 86, 1)),
  ),
  stroke('#BDBDBD', 1.4, squiggle),
  paint('#D1D1D1', pill(187, 192, 24, 137)),
  paint(
    '#BDBDBD',
    line(`202,76 220,76 ${arc(238.5, 68.8, 7.2, 90, -160)} 234.6,69.4`, 2),
    ...[
      [199, 212],
      [216, 234],
      [238, 244],
    ].map(([from, to]) => pill(from, to, 87, 89)),
    line(`212,98 222,98 ${arc(231.5, 105.2, 7.2, -90, 130)}`, 2),
    line('229,105.6 233,108.4', 2),
  ),
  paint(ACCENT, disc(155, 49, 19)),
  paint('#FFF', disc(154.5, 48.5, 6, 10.5), disc(154.5, 48.5, 3.2, 7.5)),
  paint('#BDBDBD', line('204,55,0.3 208,49,5 214,44,0.3'), line('216,54,0.3 221,48,5 225,42,0.3')),
];

/** The loops of a cord, from its handset to the left and down. */
const coil = Array.from({ length: 64 }, (_, i) => {
  const [along, turn] = [i * 0.84, (i * Math.PI) / 3.5];
  const [across, forth] = [6 * Math.cos(turn), along + 3.4 * Math.sin(turn)];
  return `${207 - forth * 0.72 + across * 0.69},${148 + forth * 0.69 + across * 0.72}`;
}).join(' ');
const letter = box(47, 150, 58, 128, 4);

export const Contacts = [
  paint('#F6F6F6', blob('110,14 66,30 42,76 48,134 92,174 156,188 222,178 260,132 258,78 230,38 170,30')),
  stroke('#BDBDBD', 1.6, path(`212,134 ${coil} 160,190`)),
  ...moved(
    [
      paint(
        ACCENT,
        shape('-52,-14,3 -24,-14,3 -20,2,8 20,2,8 24,-14,3 52,-14,3 50,14,14 30,24,16 -30,24,16 -50,14,14'),
      ),
      paint(
        SHADE,
        shape('-52,-14,3 -24,-14,3 -22.4,-7.6 -51.5,-7.6'),
        shape('24,-14,3 52,-14,3 51.5,-7.6 22.4,-7.6'),
      ),
      paint(SHADE, shape('-12,2 12,2 17,5.6,2 -17,5.6,2')),
    ],
    { x: 214, y: 92, turn: 112 },
  ),
  paint(PALE_SHADE, shape('92,112,8 179,112,8 179,166,8 120,166,4 104,178 104,166,3 92,166,8')),
  textLines('#FAFAFA', 4, [106, 172, 134], [106, 172, 144], [106, 148, 154]),
  within(
    letter,
    '#E8E8E8',
    paint('#E2E2E2', shape('47,58 47,128 92,94'), shape('150,58 150,128 105,94')),
    paint('#CECECE', shape('47,129 92,90,4 105,90,4 150,129')),
    paint('#BDBDBD', shape('46,61 98.5,108,8 151,61 151,58 46,58')),
    paint('#EEE', shape('46,57 98.5,104,8 151,57')),
  ),
];
