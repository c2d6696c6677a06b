import { digits } from './digits.mjs';
import { wallClock } from './furniture.mjs';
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
  sleeve,
  stroke,
  within,
} from './pen.mjs';
import { arm, head, shoe } from './people.mjs';
import { cloud, splitLeaf, tallPlant } from './plants.mjs';
import { browserWindow, openEnvelope } from './things.mjs';

const prohibition = (x, y, radius, colour, width) => [
  paint(colour, ring(x, y, radius, radius - width)),
  paint(
    colour,
    line(`${x - radius * 0.62},${y - radius * 0.62} ${x + radius * 0.62},${y + radius * 0.62}`, width),
  ),
];

export const Error404 = [
  paint('#F6F6F6', blob('100,25 70,60 58,110 70,160 120,188 180,185 225,150 236,100 215,50 160,22')),
  stroke('#DBDBE3', 1.5, shape('11,127.5 103,127.5')),
  browserWindow(10, 100, 111, 154),
  paint(ACCENT, shape('118,130 152,130 162,158,30 162,189 120,189 116,158,30')),
  paint(SHADE, line('117,137 153,137', 1.2), line('130,152 137,168 139,186', 1.4)),
  arm('#A04E2C', '120,102,12 104,130,10 82,104,7', 'open', true),
  paint('#303131', limb('123,96,17 114,116,15')),
  paint('#303131', shape('119,90,8 146,90,9 152,104,10 151,134,3 117,134,3 116,104,10')),
  paint(PALE_SHADE, line('126,112 134,117 146,114', 2)),
  arm('#A04E2C', '149,102,12 163,130,10 182,102,7', 'open'),
  paint('#303131', limb('145,96,17 153,116,15')),
  head({ x: 130, y: 64, scale: 1.3, isMirrored: true }, { skin: '#A04E2C', hair: 'bun', neckTo: [132, 91] }),
  browserWindow(200, 290, 111, 175),
  digits('404', '#747474', { x: 215, y: 137 }),
  prohibition(42, 36, 14, '#BDBDBD', 3),
  paint('#EEE', box(189, 237, 31, 72, 4)),
  paint('#CECECE', shape('103,34,1 96,56,1 93,46,1 85,42,1')),
  paint('#CECECE', ring(211, 50, 10, 7.6)),
  paint('#CECECE', line('218,57 224,64', 3)),
  paint(HIGHLIGHT, ring(211, 50, 10, 7.6)),
];

const man403 = {
  skin: '#BD6665',
  hair: 'short',
  neckTo: [107, 87],
  wears: { beard: '#000', glasses: '#424242', cap: ACCENT },
};

export const Error403 = [
  paint('#F6F6F6', blob('110,12 70,40 52,90 60,150 100,184 156,188 210,176 244,134 246,80 222,34 170,10')),
  paint('#EEE', disc(152, 177, 88, 11), cloud(56, 39, 0.8), cloud(257, 69, 0.72)),
  digits('403', '#E2E2E2', { x: 92, y: 29, scale: 1.96 }),
  paint('#E2E2E2', box(131, 135, 135, 170), box(166, 170, 135, 170)),
  paint('#E2E2E2', box(126, 175, 138, 148, 2), box(126, 175, 155, 162, 2)),
  paint('#CECECE', ...[134, 150, 166].map(x => shape(`${x},138 ${x + 6},138 ${x},148 ${x - 6},148`))),
  [122, 94].map(x => {
    const place = { x, y: 183, scale: 0.85 };
    return [shoe(place, ACCENT), shoe(place, SHADE, '#000')];
  }),
  paint(ACCENT, sleeve('111,128,20 119,154,15 122,181,12')),
  paint(ACCENT, sleeve('104,128,20 99,154,15 94,181,12')),
  paint(SHADE, line('106,136,0.4 103,152,1.3 99,168,0.4')),
  stroke('#E2E2E2', 3, path('98,101 80,104 74,130 76,170 66,192 50,197')),
  head({ x: 110, y: 69, scale: 0.95 }, man403),
  arm('#BD6665', '118,96,9 128,90,7', 'closed'),
  paint('#424242', shape('98,87,8 117,85,8 124,104,10 122,133,4 94,133,4 93,104,12')),
  paint('#E2E2E2', box(100, 119, 94, 108, 4), box(139, 144, 85, 117, 2)),
  paint('#E2E2E2', shape('116,91,4 140,87,2 140,115,2 116,111,4')),
  paint('#CECECE', box(112, 115, 94, 108), shape('128,89 132,88.4 132,113.6 128,113')),
  paint('#BD6665', limb('126,86.5,3.4 126.6,91,3.4')),
  paint('#BD6665', limb('130.4,85.8,3.4 131,90.4,3.4')),
  arm('#BD6665', '103,98,11 104,118,10 124,113,7', 'closed'),
  paint('#424242', sleeve('105,86,19 104,112,15.5')),
  stroke('#E2E2E2', 3, path('206,101 222,104 230,130 228,168 238,190 256,197')),
  [186, 214].map(x => shoe({ x, y: 183, scale: 0.8, isMirrored: true }, '#000', '#000')),
  paint(ACCENT, sleeve('196,126,19 191,154,14 187,181,11.5')),
  paint(ACCENT, sleeve('202,126,20 209,154,15 213.5,181,11.5')),
  paint('#000', line('205,134,0.4 210,154,1 214,176,0.4')),
  head({ x: 196, y: 67, scale: 0.95, isMirrored: true }, { skin: '#BD6665', hair: 'bun', neckTo: [198, 86] }),
  arm('#BD6665', '190,95,9 178,89,7', 'closed', true),
  paint('#EEE', shape('188,87,7 207,86,8 213,104,10 212,131,4 187,131,4 184,104,10')),
  paint('#E2E2E2', box(160, 165, 86, 115, 2), box(184, 203, 95, 107, 4)),
  paint('#E2E2E2', shape('164,88,2 186,92,4 186,110,4 164,113,2')),
  paint('#CECECE', shape('172,89.6 176,90.3 176,111.4 172,112'), box(189, 192, 95, 107)),
  paint('#BDBDBD', pill(152, 161, 93, 96), pill(152, 161, 104, 107)),
  arm('#BD6665', '204,94,10 204,118,9.5 181,112,7', 'closed', true),
  paint('#EEE', sleeve('204,92,15 204,101,14')),
  paint(PALE_SHADE, line('196.6,94,0.4 197.4,99,1.2 196.8,131,0.4')),
  paint('#BD6665', limb('178,87.4,3.4 177.4,92,3.4')),
  paint('#BD6665', limb('173.6,86.6,3.4 173,91.2,3.4')),
];

const deniedRoom = blob(
  '96,16 56,46 38,98 48,150 90,184 150,190 212,178 252,138 258,86 232,42 180,24 136,28',
);

export const Denied = [
  paint('#F6F6F6', deniedRoom),
  within(
    deniedRoom,
    undefined,
    tallPlant({ x: 76, y: 180, scale: 1.4 }),
    paint('#EEE', pill(40, 260, 180, 184)),
    paint('#000', limb('133,118,28 130,160,24 126,200,20')),
    paint('#000', limb('138,118,26 146,160,22 150,200,18')),
    paint('#616161', pill(130, 140, 127.4, 129.6)),
  ),
  head(
    { x: 136, y: 44, scale: 1.3 },
    { skin: '#FECDC3', hair: 'bun', hairColour: ACCENT, neckTo: [134, 71] },
  ),
  paint(ACCENT, shape('124,72,9 148,70,10 156,90,12 150,126,4 120,126,4 118,90,14')),
  arm('#FECDC3', '116,107.5,8.6 132,117,8', 'resting'),
  paint(ACCENT, sleeve('128,82,18 110,104,14 127,114,11')),
  paint(SHADE, line('134,88,0.4 126,99,1.4 121,105,0.4')),
  browserWindow(176, 266, 46, 112),
  prohibition(221, 85, 17, '#9E9E9E', 4.5),
];

export const EmailReceived = [
  paint('#F6F6F6', blob('104,10 62,34 44,88 54,146 94,182 154,190 218,178 252,136 254,80 224,36 166,14')),
  tallPlant({ x: 78, y: 192, scale: 0.85 }),
  tallPlant({ x: 222, y: 192, scale: 1 }),
  wallClock(78, 48, '#BDBDBD', '#9E9E9E'),
  [128, 150].map(x => [
    shoe({ x, y: 186 }, ACCENT, '#000'),
    paint(SHADE, shape(`${x - 5.4},191 ${x + 19},191,1 ${x + 20.5},194,2 ${x - 5.4},194,1`)),
  ]),
  paint(ACCENT, sleeve('143,112,26 147,148,18 149,184,13.5')),
  paint(ACCENT, sleeve('133,112,26 130,148,18 127,184,13.5')),
  paint(SHADE, line('138.6,134,0.4 138,150,1.4 134.6,170,0.4')),
  head(
    { x: 138, y: 34, scale: 1.2 },
    { skin: '#BD6665', hair: 'short', neckTo: [136, 57], wears: { beard: '#000' } },
  ),
  arm('#BD6665', '152,74,12 168,94,10 183,68,7', 'open'),
  paint('#D7D7D7', shape('124,60,9 148,58,10 156,74,10 154,118,3 121,118,3 118,76,12')),
  paint('#D7D7D7', sleeve('149,70,18 161,87,16')),
  arm('#BD6665', '122,78,12 114,100,10 125,119,8', 'hanging'),
  paint(ACCENT, shape('119.6,121 137,117 140,142,5 121,142,1')),
  paint(SHADE, line('120,121.4,0.6 128,119.9,1.4 137,117.4,0.6')),
  paint('#D7D7D7', sleeve('126,70,18 118,92,16')),
  stroke('#C4C4C4', 0.7, path('134,74 132,84 128,95')),
  paint('#C4C4C4', shape('130,55.5,1 149,55.5,1 148,63 142.5,59 137,64')),
  paint(SHADE, shape('140.6,60 145,60 147,94 143.4,100 140,94')),
  openEnvelope({ x: 176, y: 21, scale: 0.229 }),
];

export const Onboarding = [
  paint('#F6F6F6', blob('129,18 94,34 77,72 84,112 116,142 160,154 206,148 236,120 238,78 212,40 170,22')),
  stroke('#D1D1D1', 1.1, shape('106,8 193,8 193,160 106,160 106,8')),
  paint(ACCENT, shape('160,100 186,104 153,160 130,160')),
  shoe({ x: 190, y: 185 }),
  paint(ACCENT, sleeve('172,106,28 182,142,18 189.5,182,12.5')),
  stroke('#014D7C', 0.7, path('167,109 164,118 157,124')),
  stroke('#C4C4C4', 0.9, path('200,186 206,180 213,184 208,189 216,192')),
  head({ x: 182, y: 43 }, { skin: '#FECDC3', hair: 'bob', neckTo: [179, 63] }),
  arm('#FECDC3', '209,93,9 217,110,6.4', 'hanging'),
  paint('#424242', sleeve('195,71,15 207,95,13')),
  paint('#424242', shape('166,63,9 190,61,10 199,76,10 190,110,5 158,106,5 159,76,12')),
  arm('#FECDC3', '148,93,9 143,114,6.4', 'hanging'),
  paint('#424242', sleeve('166,72,15 150,95,13')),
  paint('#000', line('171.6,78,0.4 165,86,1 159.6,94,0.4'), line('190,76,0.4 194,84,1 199,92,0.4')),
  paint('#EEE', shape('216,16,5 247,16,5 247,35,5 216,35')),
  paint(ACCENT, shape('231.5,31,1 225.5,24,2 226.5,20,3 231.5,23.5,0.5 236.5,20,3 237.5,24,2')),
  paint('#EEE', box(60, 85, 92, 117, 4)),
  ...layered(disc(82, 94.5, 8), '#EEE', ACCENT),
  paint('#FFF', line('78,95 81,98 86.5,91.5', 1.7)),
  paint('#EEE', box(59, 120, 39, 58)),
  paint('#FFF', disc(68.5, 48.5, 5.5)),
  stroke('#FFF', 1.4, shape('81,46 112,46'), shape('81,51.5 95,51.5')),
  stroke('#C4C4C4', 0.9, shape('66,48.7 68,50.5 71.5,46.5')),
  splitLeaf({ x: 71, y: 198 }),
];

const squiggle = path('0,4 1,1 2.5,3 4,0');
const star = shape('3,0 3.9,2.1 6,2.3 4.4,3.8 4.9,6 3,4.8 1.1,6 1.6,3.8 0,2.3 2.1,2.1 3,0');
const piece = (colour, outline, x = 0, y = 0) => moved(stroke(colour, 0.8, outline), { x, y });
const cross = (colour, x, y) =>
  piece(colour, [...shape('0,0 4,4'), ...shape('4,0 0,4')], x, y).map(layer => ({
    ...layer,
    attributes: { ...layer.attributes, 'stroke-width': 1.4 },
  }));

export const WellDone = [
  paint(
    '#F6F6F6',
    blob('101,38 74,54 64,90 76,132 110,166 150,184 178,187 220,176 250,146 256,110 236,76 196,54 146,42'),
  ),
  paint(
    '#EEE',
    line('258,183,1.5 246,166,2 250,146,17 262,126,15 270,109,0.4'),
    line('246,140,1.2 238,124,1.5 232,108,11 222,88,0.4'),
    line('256,126,1.2 258,110,1.5 264,96,9 273,82,0.4'),
  ),
  shoe({ x: 208, y: 122, turn: 52, scale: 0.9 }),
  within(
    sleeve('146,100,28 180,114,18 207,122,12'),
    ACCENT,
    paint(SHADE, shape('140,96 172,106 164,136 140,136')),
  ),
  shoe({ x: 151, y: 182, turn: 50, scale: 0.9, isMirrored: true }),
  paint(ACCENT, sleeve('147,84,27 149,134,18 152,180,12')),
  stroke('#000', 0.5, path('146,189 139,180 134,184 139,189 146,189 136,192 138,196 146,190')),
  stroke('#000', 0.5, path('217,126 221,132 217,139 213,134 217,126 224,131 225,137 217,127')),
  head(
    { x: 151, y: 37, scale: 1.1, turn: -24 },
    { skin: '#BD6665', hair: 'long', isHairBehind: true, neckTo: [155, 59] },
  ),
  arm('#BD6665', '174,50,10 178,26,8 178,17,6.4', 'open'),
  arm('#BD6665', '134,62,10 116,69,8 106,73,6.4', 'open', true),
  paint('#303131', sleeve('142,64,17 121,69,14')),
  paint('#303131', sleeve('164,68,18 176,48,15 177,28,13')),
  paint('#303131', shape('142,56,10 166,57,10 171,72,14 162,92,6 134,92,6 134,70,12')),
  paint('#000', blob('144,46 149,54 147,62 140,67 131,69 121,75 125,66 132,59 137,50')),
  tallPlant({ x: 49, y: 202, scale: 0.95 }),
  paint('#6CAFFF', disc(76, 60, 2.5), disc(231, 24, 2.5)),
  piece('#38D1B6', squiggle, 118, 22),
  piece('#FF6565', squiggle, 61, 33),
  piece('#6CAFFF', [...disc(194, 80, 1.4), ...disc(228, 50, 1.4)]),
  piece('#FF6565', star, 201, 41),
  cross('#FF6565', 137, 10),
  piece('#FF6565', [...shape('95,60 97,57 96,56 99,53'), ...shape('110,14 112,11 113,12 116,8')]),
  piece('#38D1B6', [...disc(205, 16, 2.5), ...disc(91, 27, 2.5)]),
  piece('#FF6565', disc(108, 105, 2.5)),
  cross('#6CAFFF', 79, 7),
];
