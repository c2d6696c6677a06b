import { fan, halfShrub, lobedBush } from './foliage.mjs';
import {
  ACCENT,
  blob,
  disc,
  layered,
  limb,
  line,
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
import { cloud, roundBush, tree } from './plants.mjs';

export const NotFound = [
  paint(
    '#F6F6F6',
    blob('130,48 96,80 87,130 104,176 147,196 190,180 205,140 198,116 185,100 196,72 211,45 192,35 160,44'),
  ),
  paint('#000', limb('146,108,22 138,150,16 124,186,10')),
  paint('#424242', limb('150,106,25 160,150,18 172,190,11')),
  shoe({ x: 172, y: 194, scale: 0.9 }, SHADE),
  stroke('#000', 0.6, path('178,194 174,188 179,186 181,193 183,187 182,194')),
  shoe({ x: 122, y: 188, turn: 62, scale: 0.85 }, SHADE),
  stroke('#000', 0.6, path('126,194 132,192 131,197 126,195 129,204')),
  roundBush({ x: 222, y: 196, scale: 0.66 }),
  paint('#EEE', cloud(76, 52, 1), cloud(136, 23, 1.45), disc(115.5, 23, 3.8)),
  tree({ x: 85, y: 197 }),
  ...layered(limb('152,70,13 174,68,11 170,48,8'), ACCENT, SHADE),
  paint(ACCENT, shape('138,62,8 156,62,8 161,82,10 161,106,4 136,106,4 134,82,12')),
  ...layered(limb('141,70,14 128,90,12 144,103,8'), ACCENT, SHADE),
  paint('#BD6665', blob('142,101 148,100 152,104 148,108 142,106')),
  paint('#707070', line('157,45 184,41.5', 6)),
  paint('#707070', line('182,41.8 210,38.2', 9.5)),
  paint('#BD6665', blob('165,39 169,36 174,38 174,47 169,50 165,46')),
  head({ x: 144, y: 46, scale: 1.05 }, { skin: '#BD6665', hair: 'round', wears: { earring: '#707070' } }),
];

export const Coronavirus = [
  paint('#F6F6F6', blob('110,18 72,44 54,96 62,150 100,184 156,192 214,180 246,138 246,84 218,40 164,20')),
  paint('#424242', limb('146,112,24 136,148,16 118,180,10')),
  paint('#424242', limb('150,112,26 164,148,18 176,182,11')),
  shoe({ x: 177, y: 186 }),
  shoe({ x: 116, y: 182, turn: 40 }),
  paint('#000', line('156,122 166,146 175,170', 0.9)),
  stroke(
    '#BDBDBD',
    0.9,
    path('184,188 190,180 198,184 192,191 206,196'),
    path('122,190 112,194 104,190 100,196'),
  ),
  head({ x: 149, y: 40, scale: 1.15 }, { skin: '#BD6665', hair: 'bun', wears: { mask: '#FFF' } }),
  arm('#BD6665', '164,76,10 180,96,9 194,98,6', 'closed', 0.9),
  paint(ACCENT, limb('158,72,16 178,95,13')),
  paint(ACCENT, shape('136,62,9 160,61,9 166,80,12 164,118,5 132,118,5 131,80,14')),
  paint(SHADE, line('160,80 158,94 162,106', 1.3), line('140,112 150,115 162,113', 1.2)),
  arm('#BD6665', '138,76,11 122,100,9 112,118,6', 'closed', 0.9, true),
  paint(ACCENT, limb('139,72,17 122,100,14')),
  paint(SHADE, line('146,78 138,92 130,103', 1.3)),
  paint('#E2E2E2', cloud(50, 42, 0.7), cloud(92, 30, 1), disc(80, 56, 6)),
  tree({ x: 78, y: 192, scale: 1.05 }),
  roundBush({ x: 230, y: 192, scale: 0.85 }),
];

export const OnTheWay = [
  paint('#F6F6F6', blob('96,28 56,58 42,104 60,146 110,168 170,170 224,154 256,112 254,66 222,32 160,20')),
  lobedBush({ x: 222, y: 191, scale: 0.95 }),
  roundBush({ x: 216, y: 191, scale: 1.04 }, '#FAFAFA', '#EEE'),
  halfShrub({ x: 239, y: 191, scale: 1.2, isMirrored: true }),
  fan({ x: 74, y: 179, scale: 0.76 }),
  halfShrub({ x: 68, y: 178, scale: 0.68 }),
  head(
    { x: 164, y: 36, scale: 1.05, turn: 8 },
    { skin: '#A04E2C', hair: 'short', wears: { earring: ACCENT } },
  ),
  paint('#000', line('157,30,10 142,24,13 128,30,11 118,22,9 108,28,0.6')),
  paint('#000', ring(116.5, 179.5, 10.5, 6), ring(220.5, 179.5, 10.5, 6)),
  paint(ACCENT, line('206,76 213,126', 5)),
  ...layered(
    [
      shape(
        '108,176,2 112,168,6 124,166,4 132,174,3 188,174,8 208,158,10 209,120 216,120 218,160,6 230,170,3 216,168,4 196,181,8 122,181,3',
      ),
      pill(197, 210, 75, 80),
    ].flat(),
    ACCENT,
    SHADE,
  ),
  arm('#A04E2C', '176,82,9 188,82,8 196,78,6', 'closed', 0.9),
  paint(ACCENT, shape('146,54,10 166,56,9 168,74,10 154,98,6 130,92,8 134,70,12')),
  ...layered(limb('156,66,15 172,84,12 190,81,9'), ACCENT, SHADE),
  shoe({ x: 88, y: 152, turn: 78, scale: 0.9 }, '#000', '#000'),
  within(
    limb('142,92,24 122,124,17 91,148,10'),
    '#424242',
    paint('#000', shape('144,84 150,100 128,122 132,100')),
  ),
  shoe({ x: 169, y: 165, scale: 0.9 }, '#000', '#000'),
  paint('#424242', limb('144,94,24 176,112,18 170,160,10')),
  paint('#E2E2E2', cloud(39, 52, 1.6), disc(254, 23, 11)),
  tree({ x: 40, y: 191, scale: 0.97 }),
];
