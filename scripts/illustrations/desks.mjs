import { deskCalendar, floorLamp, laptop, messageCard, tablePlant, windowPanes } from './furniture.mjs';
import {
  ACCENT,
  blob,
  box,
  disc,
  layered,
  limb,
  line,
  moved,
  paint,
  path,
  pill,
  ring,
  STRONG_HIGHLIGHT,
  shape,
  sleeve,
  stroke,
  within,
} from './pen.mjs';
import { arm, head } from './people.mjs';
import { cloud, tallPlant, twoLeaves } from './plants.mjs';
import { deskToRight, laptopToRight, legsToLeft, legsToRight, stoolToLeft, typingMan } from './seated.mjs';
import { bricks, pictureCard, textCard, videoCard } from './things.mjs';

const capped = { wears: { beard: '#000', glasses: '#424242', cap: ACCENT } };

export const Working = [
  paint('#F6F6F6', blob('100,20 62,46 40,96 50,146 94,174 150,176 200,156 223,110 218,60 190,24 146,8')),
  tallPlant({ x: 232, y: 195 }, '#E2E2E2'),
  typingMan('#FFD6CF', capped),
];

const pale = blob('90,12 50,44 32,96 42,150 84,186 140,194 204,184 252,146 265,100 246,52 204,24 148,16');
const room = blob(
  '84,14 48,44 34,96 44,150 84,184 140,192 200,178 240,142 250,96 230,58 190,46 150,41 118,22',
);
const figure = blob(
  '84,14 48,44 34,96 44,150 84,184 140,192 200,178 240,142 250,96 232,50 196,14 150,2 112,4',
);
const largeMan = (skin, look, x = 334.7, y = 18) =>
  moved(typingMan(skin, look), { x, y, scale: 1.2758, isMirrored: true });

export const Generic = [
  paint('#F6F6F6', pale),
  within(
    room,
    undefined,
    windowPanes(75, 26),
    tablePlant(233, 151),
    bricks([191, 83], [213, 83], [202, 71], [196, 95]),
  ),
  within(figure, undefined, largeMan('#FFD6CF', capped)),
];

const grey = { hairColour: '#BDBDBD', wears: { beard: '#BDBDBD', glasses: '#000' } };

export const MediaContent = [
  paint('#F6F6F6', pale),
  within(room, undefined, windowPanes(70, 26), tablePlant(229, 150)),
  within(figure, undefined, largeMan('#BD6665', grey, 330, 17)),
  textCard(190, 28),
  videoCard(208, 43),
  pictureCard(268, 21),
];

const phone = (...outlines) => paint('#494949', ...outlines);

export const MultiDevice = [
  paint(
    '#F6F6F6',
    blob('90,28 52,60 34,100 34,134 62,166 114,180 170,174 208,140 220,94 208,46 180,16 148,6'),
  ),
  phone(line('99,32 95,54', 3.2)),
  arm('#FECDC3', '142,72,11 122,84,9 103,57,6.4', 'closed', true),
  paint('#424242', shape('128,61,7 148,56,16 166,71,20 174,110,8 136,112,6 132,86,10')),
  arm('#FECDC3', '156,85,12 153,101,10 106,101,6.4', 'resting', true),
  paint('#424242', sleeve('152,69,18 157,93,17')),
  paint('#000', line('143.6,72,0.4 146,83,1 148.4,93,1')),
  head(
    { x: 131, y: 39, scale: 1.1, isMirrored: true },
    {
      skin: '#FECDC3',
      hair: 'short',
      neckTo: [138, 62],
      wears: { beard: '#000', glasses: '#000', collar: '#000' },
    },
  ),
  paint('#E2E2E2', pill(56, 125, 104, 107), box(68, 70, 107, 198), box(110, 112, 107, 198)),
  moved([legsToLeft, stoolToLeft], { x: -18, y: 1.5 }),
  laptop(83, 104),
  messageCard(27, 15, 52, [pill(45, 72, 21, 22.5), pill(45, 58, 25, 26.5)]),
  messageCard(
    18,
    37,
    52,
    [40, 46, 52].map(x => disc(x, 45.5, 1.6)),
  ),
  tallPlant({ x: 245, y: 197, scale: 1.15 }),
];

const DARK = '#A04E2C';

export const PlaneMode = [
  paint(
    '#F6F6F6',
    blob('110,34 72,72 54,118 56,154 84,184 140,196 196,184 236,146 247,98 232,50 200,22 172,17'),
  ),
  paint('#CECECE', shape('58,92,9 86,86,9 98,158,7 72,164,7')),
  paint(
    '#E2E2E2',
    pill(157, 226, 141, 143),
    ...[136, 147.5].flatMap(y => [168, 182, 197, 212].map(x => disc(x, y, 0.8))),
  ),
  phone(line('159.6,57 162.4,78', 3.2)),
  arm(DARK, '120,92,11 140,112,9.5 158,82,6.4', 'closed'),
  paint('#424242', shape('128,82,7 110,77,16 92,92,20 82,134,8 122,136,6 126,108,10')),
  head(
    { x: 121, y: 61, scale: 1.1 },
    { skin: DARK, hair: 'round', neckTo: [114.5, 82], wears: { collar: '#000' } },
  ),
  arm(DARK, '104,106,12 107,127,10 136,130,6.6', 'resting'),
  paint('#424242', sleeve('106,92,18 103,115,17')),
  paint('#000', line('114,94,0.4 113,104,1 111.4,115,1')),
  moved([legsToLeft], { x: 275, y: 20, scale: 1.04, isMirrored: true }),
  paint('#CECECE', shape('66,152,3 134,152,6 134,164,6 66,164,6')),
  stroke('#E2E2E2', 1.3, path('118,63 122,82 124,104 134,108 150,94 160,77')),
  paint('#E2E2E2', disc(118, 63, 2.2)),
  paint('#EEE', box(174, 223, 52, 122, 16)),
  within(
    box(180, 218, 59, 115, 12),
    STRONG_HIGHLIGHT,
    paint('#FFF', cloud(168, 103, 0.95)),
    paint('#FFF', cloud(190, 84, 1.25)),
  ),
  paint('#EEE', box(145, 190, 12, 44)),
  paint('#E2E2E2', box(145, 190, 40, 44)),
  paint(ACCENT, disc(168, 27, 6.5)),
  paint('#FFF', shape('166,23.5 172,27 166,30.5', 0.5), pill(148, 187, 41.6, 42.6)),
];

const light = '#FFD6CF';
const seam = paint(
  '#000',
  line('126.4,78,0.4 128,86,1 130,91,0.4'),
  line('108,101,0.4 120,104,1 136,101,0.4'),
);
const sweater = paint('#303131', shape('113,64,9 132,62,10 142,78,8 139,108,5 103,109,5 104,82,14'));
const nearArm = (hand, skin = light) => [
  arm(skin, `132,97,8 ${hand - 1},97,6.2`, 'resting'),
  paint('#303131', sleeve(`118,74,17 124,98,14 ${hand - 6},97,9`)),
];
const helloBlob = blob(
  '80,30 44,62 29,104 44,146 84,174 140,181 200,172 236,140 249,104 226,78 196,60 172,28 124,17',
);

export const Hello = [
  paint('#F6F6F6', helloBlob, blob('211,38 230,46 242,60 243,77 232,62 220,50')),
  deskToRight,
  legsToRight,
  head(
    { x: 124, y: 40, scale: 1.1 },
    { skin: light, hair: 'long', isHairBehind: true, neckTo: [121, 64], wears: { earring: '#D63636' } },
  ),
  arm(light, '150,90,9 165,69,6.4', 'open'),
  sweater,
  paint('#303131', sleeve('130,74,17 149,92,14 159,79,10')),
  nearArm(158),
  seam,
  laptopToRight,
  deskCalendar(202, 98),
  twoLeaves({ x: 54, y: 191 }),
  messageCard(17, 16, 80, [pill(44, 88, 22, 23.6), pill(44, 68, 27, 28.6)]),
  floorLamp({ x: 284, y: 191 }),
];

export const Courses = [
  paint('#F6F6F6', helloBlob),
  ...moved(
    [
      deskToRight,
      legsToRight,
      head({ x: 124, y: 40, scale: 1.1 }, { skin: DARK, hair: 'short', neckTo: [121, 64] }),
      arm(DARK, '150,98,9 172,95,6.2', 'resting'),
      paint('#303131', sleeve('132,82,14 150,97,12 163,96,9')),
      sweater,
      nearArm(166, DARK),
      seam,
      laptopToRight,
      deskCalendar(206, 98),
      stroke('#E2E2E2', 1.2, path('121,43 124,60 134,76 142,92 160,97')),
      paint('#BDBDBD', disc(121, 42, 2.6)),
    ],
    { y: 3.5 },
  ),
  tallPlant({ x: 52, y: 201, scale: 0.8 }, '#EEE', '#E2E2E2'),
  textCard(196, 12),
  videoCard(40, 22, 60),
  pictureCard(214, 30),
  paint('#EEE', box(166, 190, 20, 44, 4)),
  ...layered(disc(188, 22, 8), '#EEE', ACCENT),
  paint('#FFF', line('184,22 187,25 192.5,19', 1.8)),
];

const meetingRoom = blob(
  '60,34 43,74 44,122 72,160 106,186 150,194 200,180 232,146 242,100 236,56 206,30 150,27 100,27',
);
const participant = (x, y, look, cable) => [
  paint('#DBDBE3', ring(x, y, 28, 25)),
  within(
    disc(x, y, 25.3),
    ACCENT,
    head({ x: x - 2, y: y - 3, scale: 1.35, isMirrored: true }, { neckTo: [x + 4, y + 30], ...look }),
    stroke(cable, 1.1, path(`${x + 1.6},${y + 1} ${x + 3.4},${y + 12} ${x - 1},${y + 28}`)),
    paint(cable, disc(x + 1.6, y - 0.4, 2.3)),
  ),
];

export const Meeting = [
  paint(
    '#F6F6F6',
    blob('100,30 72,60 68,110 84,156 116,186 150,194 200,180 232,146 241,100 236,56 206,30 150,27'),
  ),
  within(meetingRoom, undefined, windowPanes(150, 27, 93, 77)),
  within(
    meetingRoom,
    undefined,
    tablePlant(228, 153, '#EEE'),
    moved(
      [
        deskToRight,
        arm(light, '150,98,9 172,95,6.2', 'resting'),
        paint('#303131', sleeve('132,82,14 150,97,12 163,96,9')),
        sweater,
        nearArm(156),
        seam,
        head(
          { x: 124, y: 41, scale: 0.95 },
          { skin: light, hair: 'bun', hairColour: '#BDBDBD', neckTo: [121, 64] },
        ),
        laptopToRight,
        paint(ACCENT, limb('112,116,25 168,116,20 185,179,9')),
        stroke('#616161', 2, path('121.6,42 120,35.6 122.2,30')),
        stroke('#616161', 1.1, path('121,46 118.6,58 122,72 131,85 142,94 149,101.4')),
        paint('#616161', disc(121.6, 43, 4.2)),
      ],
      { x: -54.8, y: 16.7, scale: 1.4 },
    ),
  ),
  paint(
    '#CECECE',
    ...[-58, -40, -22, -4, 14, 32].map(
      turn => moved({ outline: pill(-2.5, 2.5, -47, -45) }, { x: 202, y: 62, turn: turn + 50 })[0].outline,
    ),
  ),
  participant(175, 37, { skin: '#FECDC3', hair: 'short' }, '#000'),
  participant(229, 79, { skin: '#BD6665', hair: 'long', isHairBehind: true }, '#FFF'),
];
