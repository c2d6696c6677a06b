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
  sector,
  shape,
  sleeve,
  stroke,
  within,
} from './pen.mjs';
import { arm, head, shoe } from './people.mjs';
import { pot, tallPlant } from './plants.mjs';
import { capitalA, mug, smallA } from './things.mjs';

const crossedLegs = [
  paint(ACCENT, limb('140,176,24 108,164,24')),
  paint(ACCENT, sleeve('108,166,20 169,187,13')),
  paint(ACCENT, limb('152,176,24 184,164,24')),
  paint(ACCENT, sleeve('184,166,20 124,187,13')),
  paint(
    '#045997',
    line('146,171,0.4 135,175.6,1 123.4,180.3,1'),
    line('169,180.8,0.4 158,184,1 146.6,187,1'),
  ),
];

/** Sitting cross-legged on the floor and pointing up to the left, the other hand in her lap. */
const pointingWoman = (skin, look) => [
  head(
    { x: 140, y: 80, scale: 1.15, isMirrored: true },
    { skin, hair: 'long', isHairBehind: true, neckTo: [138, 104], ...look },
  ),
  arm(skin, '102,134,10 90,112,7', 'pointing', true),
  paint('#424242', shape('122,103,10 148,102,10 158,116,12 154,178,6 116,178,6 113,116,12')),
  paint('#424242', sleeve('121,111,17 104,138,15 97,125,12')),
  paint('#000', line('117,126,0.4 113,134,1 108,142,0.4')),
  shoe({ x: 122, y: 188, isMirrored: true, scale: 0.85 }, '#303131'),
  shoe({ x: 171, y: 188, scale: 0.85 }, '#303131'),
  crossedLegs,
  arm(skin, '168,152,9 154,160,7', 'resting', true),
  paint('#424242', sleeve('149,110,17 173,138,15 161,156,12')),
  paint('#000', line('146,116,0.4 156,130,1 163,140,0.4')),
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

const quarter = sector(84, 62, 30, -90, 0);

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
  '182,194 177,190 177,184 182,184 186,178 191,168 194,160 195,152 197,146 201,143 203,139.6 208,139.6 209.5,144 212,150 211,158 214,166 220,175 225,184 226,194',
);
const dogEar = blob('199,146 194,148 190,156 189,165 192,168 196,164 199,156');

export const TakeABreak = [
  paint('#F6F6F6', blob('116,12 72,44 48,96 54,148 96,180 156,185 220,176 260,138 266,84 236,36 178,6')),
  head(
    { x: 135, y: 66, scale: 1.3 },
    { skin: '#FECDC3', hair: 'short', neckTo: [129, 95], wears: { earring: '#FF6565' } },
  ),
  arm('#FCC0B6', '146,112,12 160,139,10.5 177,124,7.4', 'closed'),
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
  arm('#FFD6CF', '131,116,13 142,144,11.5 171,124,7.6', 'closed'),
  paint(ACCENT, sleeve('128,105,20 136,130,18')),
  paint(SHADE, line('137,102,0.4 142,114,1.2 144.8,127,1')),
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
  ...layered(line('209,147,4 214.6,154,7 215.4,161,5.4 214.4,166,0.6'), ACCENT, SHADE),
  within(
    DOG,
    ACCENT,
    paint(HIGHLIGHT, DOG),
    paint(
      SHADE,
      line('190,196,0.4 189,184,1.2 196,177,0.4'),
      line('205,196,0.4 206,186,1.2 206,180,0.4'),
      line('216,196,0.4 216,190,1 215,187,0.4'),
    ),
    paint('#EEE', line('190,161 202,164 216,160', 3.2)),
    paint('#EEE', disc(204, 166.6, 2.4)),
    paint('#FFF', disc(202.4, 149.5, 2.2)),
    paint(
      '#000',
      disc(202.8, 149, 1.1),
      line('205.6,141 205.8,144.6', 0.7),
      line('202.6,144.2,0.3 205.8,145.2,0.8 209,144,0.3'),
    ),
  ),
  layered(dogEar, ACCENT, SHADE),
  paint('#000', disc(205.6, 140.4, 2.5, 1.8)),
  wallClock(216, 53, '#CECECE', '#CECECE'),
  tallPlant({ x: 61, y: 195, scale: 1.15 }),
];

const block = (x, y, turn = 0) => moved({ outline: box(-11, 11, -11, 11, 2) }, { x, y, turn })[0].outline;

export const Building = [
  paint('#F6F6F6', blob('104,22 62,50 42,100 52,152 96,186 156,192 222,180 258,138 254,86 222,46 166,30')),
  arm('#FECDC3', '136,112,10 124,130,9 113,140,7', 'closed', true),
  paint('#424242', sleeve('148,96,15 134,116,13')),
  shoe({ x: 221, y: 168, turn: 70, scale: 0.85 }),
  shoe({ x: 142, y: 175, isMirrored: true, scale: 0.95 }),
  ...layered(sleeve('190,136,25 144,138,19 142,172,11.5'), ACCENT, SHADE),
  paint(ACCENT, sleeve('192,134,27 177,172,18 219,170,11.5')),
  head(
    { x: 134, y: 72, scale: 1.15, isMirrored: true, turn: 22 },
    { skin: '#FECDC3', hair: 'short', neckTo: [151, 91], wears: { glasses: '#616161' } },
  ),
  paint('#424242', shape('146,86,8 164,79,13 196,100,18 208,138,8 180,146,6 150,116,12')),
  paint(ACCENT, block(106, 148)),
  arm('#FECDC3', '154,110,12 142,134,10 119,150,7.6', 'closed', true),
  paint('#000', shape('149,83,3 163,80,6 172,92,8 169,108,8 157.5,126,1 141,118,1 146,98,8')),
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
const textBox = editor(119, 171, 0.27, 0.51);

export const LmsConfiguration = [
  paint('#F6F6F6', blob('120,8 74,34 46,88 54,146 98,182 156,190 216,174 252,130 250,74 220,28 170,4')),
  shoe({ x: 170, y: 191, isMirrored: true, scale: 0.95 }, '#000', '#000'),
  ...layered(sleeve('186,108,24 180,148,16 170,188,11'), ACCENT, SHADE),
  stroke(
    '#D7D7D7',
    2,
    shape('174,122 168,192'),
    shape('200,122 207,192'),
    shape('171,162 204,162'),
    path('198,122 200,112 203,102'),
  ),
  paint('#000', pill(172, 204, 118, 122.5)),
  shoe({ x: 170, y: 157, isMirrored: true, scale: 0.85 }, '#000', '#000'),
  paint(ACCENT, sleeve('188,106,26 156,118,19 169,154,11')),
  paint('#747474', disc(88, 110, 8.5)),
  paint('#EEE', editor(88, 190, 0, 1, 3)),
  paint('#CECECE', editor(88, 190, 0, 0.09, 2)),
  paint('#EEE', ...[93, 97.5, 102].map(x => disc(x, 17.3 + (x - 93) * 0.15, 1.4))),
  paint('#CECECE', ...[0.15, 0.29, 0.43, 0.57, 0.71].map(top => editor(92, 109, top, top + 0.1, 2))),
  paint('#9E9E9E', textBox, editor(120.2, 169.8, 0.285, 0.495)),
  textBox[0].map(([x, y]) => [
    paint('#9E9E9E', box(x - 3, x + 3, y - 3, y + 3)),
    paint('#EEE', box(x - 2, x + 2, y - 2, y + 2)),
  ]),
  paint('#CECECE', editor(92, 184, 0.86, 0.95, 3)),
  paint('#9E9E9E', capitalA(131, 46, 15)),
  smallA(151, 57, 0.95),
  arm('#BD6665', '170,77,6 161,67,4.6', 'pointing', true),
  paint('#000', sleeve('182,82,13 172,80,12 164,71,9')),
  paint('#303131', shape('172,76,9 190,75,9 198,88,10 198,112,5 174,112,5 170,92,8')),
  arm('#BD6665', '140,86,7 130,73,5', 'pointing', true),
  paint('#303131', sleeve('183,83,16 153,99,13 135,79,9')),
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
  head({ x: 184, y: 66, scale: 0.95, isMirrored: true }, { ...wavyHair, neckTo: [184, 78] }),
];

const picker = slanted([72, 202], [27, 50], [153, 153]);
const sight = blob(
  '110,14 72,48 56,100 70,150 116,180 166,183 208,166 238,146 264,116 275,76 256,30 206,4 156,4',
);
const broadLeaves = [
  line('234,146,1 232,110,3 228,92,18 231,80,24 229,66,20 233,54,24 236,42,13 243,23,0.4'),
  line('236,146,1 246,118,3 252,106,16 254,98,20 258,90,16 263,82,17 266,74,9 271,60,0.4'),
  line('232,146,1 222,122,3 210,108,15 208,100,19 202,92,15 198,84,15 192,76,8 184,66,0.4'),
];
const midribs = [
  line('234,146,1.6 232,100,1.4 230,70,1 241,30,0.6'),
  line('236,146,1.6 247,112,1.2 257,92,1 269,66,0.6'),
  line('232,146,1.6 220,116,1.2 206,97,1 188,71,0.6'),
];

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
    broadLeaves.map(leaf => paint('#EEE', leaf)),
    pot(220, 252, 142, 172),
    midribs.map(midrib => paint(PALE_SHADE, midrib)),
    paint('#000', limb('206,154,34 146,166,26 150,200,18')),
    arm('#BD6665', '126,99,8 112,84,6', 'pointing', true),
    paint(ACCENT, shape('184,90,12 210,88,12 220,104,12 220,148,4 184,148,4 182,110,10')),
    paint(ACCENT, sleeve('199,100,20 152,122,16 118,91,11')),
    head({ x: 196, y: 74, scale: 1.25, isMirrored: true }, { ...wavyHair, neckTo: [197, 92] }),
  ),
];
