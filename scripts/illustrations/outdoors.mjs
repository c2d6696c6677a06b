import { fan, halfShrub, lobedBush } from './foliage.mjs';
import {
  ACCENT,
  blob,
  disc,
  layered,
  line,
  paint,
  path,
  pill,
  ring,
  SHADE,
  shape,
  sleeve,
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
  shoe({ x: 122, y: 187, turn: 40, scale: 0.85 }, SHADE),
  paint('#000', sleeve('146,108,22 138,150,16 124,185,12')),
  shoe({ x: 172, y: 189, scale: 0.9 }, SHADE),
  paint('#424242', sleeve('150,106,25 160,150,18 171.5,187,12.5')),
  stroke('#000', 0.6, path('178,189 184,183 188,185 182,190 190,188 191,191 181,191')),
  stroke('#000', 0.6, path('130,190 137,186 139,190 132,192 140,194 137,197 131,193')),
  roundBush({ x: 222, y: 196, scale: 0.66 }),
  paint('#EEE', cloud(76, 52, 1), cloud(136, 23, 1.45), disc(115.5, 23, 3.8)),
  tree({ x: 85, y: 197 }),
  paint('#707070', line('151,45.6 184,41.6', 6)),
  paint('#707070', line('182,41.9 210,38', 9.5)),
  head(
    { x: 144, y: 46, scale: 1.05 },
    { skin: '#BD6665', hair: 'round', neckTo: [145, 66], wears: { earring: '#707070' } },
  ),
  paint('#BD6665', blob('166,43 168,38.4 172,37.4 176,39.4 177,45 174,50 168,50')),
  ...layered(sleeve('150,72,14 175,70,12 171.4,48.5,9'), ACCENT, SHADE),
  paint(ACCENT, shape('137,64,8 154,63,9 161,82,10 161,108,4 136,108,4 134,82,12')),
  arm('#BD6665', '137,98,9 145,104,7', 'resting'),
  ...layered(sleeve('143,68,15 126,91,13 140,101,10'), ACCENT, SHADE),
];

export const Coronavirus = [
  paint('#F6F6F6', blob('110,18 72,44 54,96 62,150 100,184 156,192 214,180 246,138 246,84 218,40 164,20')),
  shoe({ x: 116, y: 181, turn: 36 }),
  paint('#424242', sleeve('146,112,24 137,148,16 119,179,12')),
  shoe({ x: 177, y: 186 }),
  paint('#424242', sleeve('150,112,26 164,148,18 176,183,12.5')),
  paint('#000', line('156,122,0.4 166,148,1 174,174,0.4')),
  stroke(
    '#BDBDBD',
    0.9,
    path('184,187 190,181 197,184 191,190 205,194'),
    path('122,190 113,194 106,190 101,195'),
  ),
  head(
    { x: 149, y: 40, scale: 1.15 },
    { skin: '#BD6665', hair: 'bun', neckTo: [146, 62], wears: { mask: '#FFF' } },
  ),
  arm('#BD6665', '176,94,9 194,99,6.8', 'hanging'),
  paint(ACCENT, sleeve('157,73,17 178,97,13')),
  paint(ACCENT, shape('136,64,10 158,62,10 166,80,12 164,118,5 132,118,5 131,80,14')),
  paint(SHADE, line('160,82,0.4 157,95,1.4 161,106,0.4'), line('139,112,0.4 149,115,1.4 161,112,0.4')),
  arm('#BD6665', '123,98,9.6 113,116,6.8', 'hanging', true),
  paint(ACCENT, sleeve('141,72,18 121,103,14')),
  paint(SHADE, line('148,80,0.4 139,95,1.4 130.6,106,0.4')),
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
    { skin: '#A04E2C', hair: 'short', neckTo: [158, 57], wears: { earring: ACCENT } },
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
  arm('#A04E2C', '186,82,8 196,79,6.6', 'closed'),
  paint(ACCENT, shape('146,54,10 166,56,9 168,74,10 154,98,6 130,92,8 134,70,12')),
  ...layered(sleeve('155,66,16 172,85,12 190,81,9.5'), ACCENT, SHADE),
  shoe({ x: 88, y: 152, turn: 78, scale: 0.9 }, '#000', '#000'),
  within(
    sleeve('142,92,24 122,124,17 91,148,11'),
    '#424242',
    paint('#000', shape('144,84 150,100 128,122 132,100')),
  ),
  shoe({ x: 169, y: 165, scale: 0.9 }, '#000', '#000'),
  paint('#424242', sleeve('144,94,24 176,112,18 170,161,11')),
  paint('#E2E2E2', cloud(39, 52, 1.6), disc(254, 23, 11)),
  tree({ x: 40, y: 191, scale: 0.97 }),
];
