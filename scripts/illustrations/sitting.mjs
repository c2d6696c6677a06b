import { floorLamp, wallClock } from './furniture.mjs';
import {
  ACCENT,
  blob,
  box,
  disc,
  HIGHLIGHT,
  layered,
  limb,
  line,
  moved,
  PALE_SHADE,
  paint,
  path,
  pill,
  ring,
  SHADE,
  shape,
  stroke,
  within,
} from './pen.mjs';
import { arm, head, shoe } from './people.mjs';
import { pot, tallPlant } from './plants.mjs';
import { capitalA, mug, smallA } from './things.mjs';

/** Sitting cross-legged on the floor and pointing up to the left. */
const pointingWoman = (skin, look) => [
  head({ x: 140, y: 80, scale: 1.15, isMirrored: true }, { skin, hair: 'long', isHairBehind: true, ...look }),
  arm(skin, '112,126,11 98,140,10 90,112,7', 'pointing', 1.05, true),
  paint('#424242', shape('120,102,9 148,101,9 158,116,12 154,168,6 112,168,6 111,116,12')),
  paint('#424242', limb('120,110,17 101,139,14')),
  arm(skin, '170,146,10 156,158,7', 'closed', 0.9, true),
  paint('#424242', limb('150,110,17 173,140,15 163,153,12')),
  paint('#000', line('148,118 160,138 164,146', 0.9), line('118,124 112,134', 0.9)),
  shoe({ x: 120, y: 188, isMirrored: true, scale: 0.8, turn: 14 }, '#303131'),
  shoe({ x: 173, y: 187, scale: 0.8, turn: 14 }, '#303131'),
  paint(ACCENT, limb('128,164,26 186,176,21 128,186,13')),
  paint(ACCENT, limb('150,164,26 106,176,21 166,186,13')),
  paint('#045997', line('120,171 146,178 170,190', 1), line('173,170 160,174', 1)),
];

export const Explanation = [
  paint('#F6F6F6', blob('96,14 52,46 29,92 38,146 80,180 136,187 194,174 226,136 228,84 204,38 154,6')),
  pointingWoman('#FECDC3', { wears: { earring: ACCENT } }),
  paint('#EEE', box(27, 78, 190, 196, 2), box(30, 76, 178, 184, 2)),
  paint('#F5F5F5', box(33, 81, 184, 190, 2)),
  floorLamp({ x: 264, y: 195 }),
  paint(
    '#CECECE',
    shape('141,33 138,26,4 142,16,9 158,16,9 162,26,4 159,33'),
    box(145, 155, 34, 36),
    box(146, 154, 37, 39),
  ),
  paint(
    '#CECECE',
    ...[
      '130,32,2 134,30,2',
      '129,21,2 134,22,2',
      '136,11,2 139,15,2',
      '150,6,2 150,11,2',
      '164,11,2 161,15,2',
      '171,21,2 166,22,2',
    ].map(limb),
  ),
  stroke('#FFF', 1, path('147,33 147,27 144,23 148,24 150,27 152,24 156,23 153,27 153,33')),
  paint('#E0E0E0', shape('54,47,12 86,47,12 86,71,12 80,71,2 80,79,1 72,71,2 54,71,12')),
  paint('#FFF', ...[62, 70, 78].map(x => disc(x, 59, 2.1))),
  paint('#EEE', blob('45,144 43,139 49,142 51,138 53,142 58,139 55,144')),
  paint('#E2E2E2', disc(50, 153, 12.5, 11.5)),
  paint('#EEE', disc(50, 153, 5, 11)),
  pot(38, 62, 160, 178, '#E2E2E2', 2),
  mug({ x: 233, y: 196 }),
];

const quarter = shape('84,62 84,33,1 98,33,15 113,48,15 113,62,1');

export const Charts = [
  paint('#F6F6F6', blob('96,14 52,46 34,92 42,146 84,180 140,187 200,176 238,138 244,84 216,38 158,8')),
  tallPlant({ x: 48, y: 196, scale: 1.05 }, '#EEE', '#E2E2E2'),
  paint(ACCENT, disc(82, 64, 25)),
  ...layered(quarter, ACCENT, SHADE),
  paint('#E2E2E2', box(124, 160, 14, 42, 3)),
  paint('#BDBDBD', box(131, 136, 29, 37), box(139.5, 144.5, 24, 37), box(148, 153, 19, 37)),
  pointingWoman('#BD6665', { hairColour: '#BDBDBD', wears: { earring: '#EEE' } }),
  floorLamp({ x: 256, y: 196 }),
];

const DOG = blob(
  '178,186 184,178 189,168 193,158 191,150 196,143 203,139 209,140 212,147 211,157 216,166 221,178 224,188 229,192 226,195 206,195 190,195 180,194',
);

export const TakeABreak = [
  paint('#F6F6F6', blob('116,12 72,44 48,96 54,148 96,180 156,185 220,176 260,138 266,84 236,36 178,6')),
  head({ x: 135, y: 64, scale: 1.3 }, { skin: '#FECDC3', hair: 'short', wears: { earring: '#FF6565' } }),
  arm('#FCC0B6', '148,112,12 158,140,11 178,124,8', 'closed', 1),
  paint(
    ACCENT,
    shape('116,93,9 144,92,9 154,108,12 152,160,6 104,160,6 106,112,14'),
    ring(174, 119, 4, 2.2),
    shape('175,113 191,113 190,126,3 177,126,3'),
  ),
  paint(
    '#E2E2E2',
    line('182,111,0.5 179,105,2.5 184,100,3 182,93,0.5'),
    line('187,107,0.4 186,105,1.6 188,103,0.4'),
  ),
  paint('#FCC0B6', limb('187,116,3 192,117,3'), limb('187,120,3 191,121,3')),
  arm('#FFD6CF', '130,120,13 142,144,12 172,123,8', 'closed', 1),
  paint(ACCENT, limb('130,104,20 137,128,17')),
  paint(SHADE, line('140,98 146,112 147,126', 1)),
  paint('#424242', shape('102,156,10 150,152,8 188,160,14 198,176,14 196,194,6 112,194,8 100,178,12')),
  paint('#FECDC3', shape('77,186,4 86,180,4 108,184,3 110,194,2 82,194,4')),
  paint(PALE_SHADE, line('116,180 144,178 170,182', 1.6)),
  paint(
    '#EEE',
    line('236,180,1 226,150,13 212,126,14 206,112,0.5'),
    line('238,180,1 240,134,17 236,104,15 238,86,0.5'),
    line('240,180,1 254,152,14 264,132,12 269,116,0.5'),
  ),
  paint('#EEE', shape('212,174 262,174 258,195,16 216,195,16')),
  ...layered(line('209,146,4 215,154,7 216,166,4'), ACCENT, SHADE),
  within(
    DOG,
    ACCENT,
    paint(HIGHLIGHT, DOG),
    paint(
      SHADE,
      line('194,148,3 190,156,6 191,167,3'),
      line('210,194 204,182 208,172', 1.2),
      line('218,190 221,195', 1),
    ),
    paint('#FFF', disc(202, 147, 2.2)),
    paint('#000', disc(202.4, 146.6, 1)),
    paint('#EEE', line('190,162 202,165 216,161', 3), disc(204, 168, 2.4)),
  ),
  paint('#000', disc(207, 140.5, 2.6, 1.8)),
  wallClock(216, 53, '#CECECE', '#CECECE'),
  tallPlant({ x: 61, y: 195, scale: 1.15 }),
];

const block = (x, y, turn = 0) => moved({ outline: box(-11, 11, -11, 11, 2) }, { x, y, turn })[0].outline;

export const Building = [
  paint('#F6F6F6', blob('104,22 62,50 42,100 52,152 96,186 156,192 222,180 258,138 254,86 222,46 166,30')),
  paint('#424242', limb('146,98,15 134,116,13')),
  arm('#FECDC3', '140,108,10 126,130,9 112,138,7', 'closed', 0.9, true),
  shoe({ x: 222, y: 168, turn: 74, scale: 0.9 }),
  ...layered(limb('190,136,25 144,138,19 142,172,11'), ACCENT, SHADE),
  shoe({ x: 142, y: 175, isMirrored: true, scale: 0.95 }),
  paint(ACCENT, limb('192,134,27 176,172,18 220,172,11')),
  paint('#424242', shape('146,84,10 164,78,12 196,100,18 208,138,8 180,144,6 150,116,12')),
  head(
    { x: 134, y: 72, scale: 1.15, isMirrored: true, turn: 22 },
    { skin: '#FECDC3', hair: 'short', wears: { glasses: '#616161' } },
  ),
  paint(ACCENT, block(106, 148)),
  arm('#FECDC3', '158,104,12 140,134,10 120,150,8', 'closed', 1, true),
  paint('#000', limb('160,96,19 147,121,16')),
  paint('#E2E2E2', pill(34, 266, 182, 190)),
  paint(ACCENT, block(52, 171), block(78, 171), block(244, 171), block(247, 149)),
  paint(ACCENT, block(270, 168, 24)),
];

/** Places on a panel whose upper and lower edges run down or up to the right. */
const slanted = ([left, right], [topLeft, topRight], [bottomLeft, bottomRight]) => {
  const at = (x, part) => {
    const across = (x - left) / (right - left);
    const [top, bottom] = [
      topLeft + (topRight - topLeft) * across,
      bottomLeft + (bottomRight - bottomLeft) * across,
    ];
    return `${x},${top + (bottom - top) * part}`;
  };
  return (from, to, top, bottom, radius = 0) =>
    shape([at(from, top), at(to, top), at(to, bottom), at(from, bottom)].join(' '), radius);
};

const wavyHair = { skin: '#BD6665', hair: 'wavy' };
const editor = slanted([88, 190], [12, 28], [106, 110]);

export const LmsConfiguration = [
  paint('#F6F6F6', blob('120,8 74,34 46,88 54,146 98,182 156,190 216,174 252,130 250,74 220,28 170,4')),
  ...layered(limb('186,108,24 178,148,16 168,186,10'), ACCENT, SHADE),
  shoe({ x: 172, y: 190, isMirrored: true, scale: 0.95 }, '#000', '#000'),
  stroke(
    '#D7D7D7',
    2,
    shape('174,122 168,192'),
    shape('200,122 207,192'),
    shape('171,162 204,162'),
    path('198,122 200,112 203,102'),
  ),
  paint('#000', pill(172, 204, 118, 122.5)),
  paint(ACCENT, limb('188,106,26 156,118,19 168,154,11')),
  shoe({ x: 170, y: 158, isMirrored: true, scale: 0.85 }, '#000', '#000'),
  paint('#747474', disc(88, 110, 8.5)),
  paint('#EEE', editor(88, 190, 0, 1, 3)),
  paint('#CECECE', editor(88, 190, 0, 0.09, 2)),
  paint('#EEE', ...[93, 97.5, 102].map(x => disc(x, 17.3 + (x - 93) * 0.15, 1.4))),
  paint('#CECECE', ...[0.15, 0.29, 0.43, 0.57, 0.71].map(top => editor(92, 109, top, top + 0.1, 2))),
  paint('#9E9E9E', [...editor(119, 171, 0.27, 0.58), ...editor(120.2, 169.8, 0.285, 0.565)]),
  paint(
    '#EEE',
    ...[118, 171].flatMap(x => [0.275, 0.575].map(y => editor(x - 2.5, x + 2.5, y - 0.03, y + 0.03))),
  ),
  paint(
    '#9E9E9E',
    [...box(116, 122, 41, 47), ...box(117, 121, 42, 46)],
    [...box(168, 174, 45, 51), ...box(169, 173, 46, 50)],
  ),
  paint('#CECECE', editor(92, 184, 0.86, 0.95, 3)),
  paint('#9E9E9E', capitalA(131, 46, 15)),
  smallA(151, 57, 0.95),
  arm('#BD6665', '176,80,9 166,76,9 157,64,5', 'pointing', 0.6, true),
  paint('#000', limb('180,80,13 165,75,11')),
  paint('#303131', shape('170,76,9 192,74,9 198,88,10 198,112,5 174,112,5 170,92,8')),
  arm('#BD6665', '146,90,8 128,70,6', 'closed', 0.75, true),
  paint('#303131', limb('182,82,16 154,98,13 136,78,9')),
  paint('#BDBDBD', ring(91, 139, 9, 6.4)),
  paint('#BDBDBD', line('84,146 76,154', 3.4)),
  ...[
    [127, 120],
    [140, 121],
    [133, 133],
  ].map(([y, x]) => [
    paint('#9E9E9E', pill(114, 140, y - 0.8, y + 0.8)),
    paint('#EEE', disc(x, y, 2.8)),
    stroke('#9E9E9E', 0.8, disc(x, y, 2.8)),
  ]),
  stroke(
    '#9E9E9E',
    1.3,
    path('66,175 80,174 94,164 108,161 122,164 136,174 151,175'),
    shape('88,161 128,161'),
  ),
  ...[88, 108, 128].map(x => [paint('#9E9E9E', disc(x, 161, 3.4)), paint('#FFF', disc(x, 161, 2))]),
  paint('#EEE', box(216, 224, 116, 123)),
  paint('#9E9E9E', [...box(210, 224, 110, 123), ...box(211.3, 222.7, 111.3, 121.7)]),
  paint('#9E9E9E', [...box(216, 230, 116, 129), ...box(217.3, 228.7, 117.3, 127.7)]),
  paint('#EEE', box(206, 239, 63, 86, 2)),
  paint('#FFF', disc(214, 70, 2.6), shape('209,83 218,73 223,78 229,70 237,83')),
  head({ x: 184, y: 66, scale: 0.95, isMirrored: true }, wavyHair),
];

const picker = slanted([72, 202], [27, 50], [153, 153]);
const sight = blob('110,14 72,48 56,100 70,150 116,180 170,184 226,170 264,130 275,76 252,28 206,4 156,4');

export const Select = [
  paint('#F6F6F6', blob('98,26 60,60 51,106 66,154 112,180 164,184 216,168 250,128 250,80 220,44 160,24')),
  paint('#CECECE', disc(72, 152, 14)),
  paint('#EEE', picker(72, 202, 0, 1, 3)),
  paint('#CECECE', picker(72, 202, 0, 0.09, 2)),
  paint('#EEE', ...[78, 83, 88].map(x => disc(x, 33.8 + (x - 78) * 0.17, 1.7))),
  paint(ACCENT, picker(81.5, 109.5, 0.17, 0.3, 2.5)),
  paint(
    '#FFF',
    ...[0.34, 0.48, 0.62].map(top => picker(82, 109, top, top + 0.1, 2)),
    picker(118, 187, 0.17, 0.42, 2),
    picker(118, 187, 0.48, 0.72, 2),
    picker(82, 194, 0.79, 0.93, 3),
  ),
  within(
    sight,
    undefined,
    tallPlant({ x: 238, y: 162, scale: 1.45 }),
    paint('#000', limb('206,154,34 146,166,26 150,200,18')),
    arm('#BD6665', '126,100,9 111,84,7', 'pointing', 0.9, true),
    paint(ACCENT, shape('184,88,12 210,86,12 220,104,12 220,146,6 184,146,6 182,110,10')),
    paint(ACCENT, limb('198,98,20 152,122,16 117,92,10')),
    head({ x: 196, y: 74, scale: 1.25, isMirrored: true }, wavyHair),
  ),
];
