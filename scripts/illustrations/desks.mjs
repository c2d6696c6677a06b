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
  stroke,
  within,
} from './pen.mjs';
import { arm, head } from './people.mjs';
import { cloud, tallPlant } from './plants.mjs';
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
  arm('#FECDC3', '140,72,10 122,84,9 102,56,6', 'closed', 0.9, true),
  paint('#424242', shape('128,59,7 150,56,14 166,71,20 174,110,8 136,112,6 132,86,10')),
  phone(line('99,33 95,53', 3.2)),
  arm('#FECDC3', '156,85,12 152,100,10 110,99,6', 'closed', 0.9, true),
  paint('#424242', limb('152,67,17 156,93,17')),
  paint('#000', line('145,71 147,85 148,97', 0.8)),
  head(
    { x: 131, y: 39, scale: 1.1, isMirrored: true },
    { skin: '#FECDC3', hair: 'short', wears: { beard: '#000', glasses: '#000' } },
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
  arm(DARK, '118,92,11 138,112,10 157,80,6', 'closed', 0.9),
  paint('#424242', shape('130,80,7 108,78,14 92,92,20 82,134,8 122,136,6 128,108,10')),
  paint('#000', line('104,80 114,87 124,81', 0.8), line('100,90 94,106 91,124', 0.8)),
  phone(line('160,59 162,77', 3.2)),
  arm(DARK, '104,106,12 106,126,10 140,130,7', 'closed', 0.9),
  paint('#424242', limb('105,90,17 104,114,17')),
  head({ x: 121, y: 61, scale: 1.1 }, { skin: DARK, hair: 'round' }),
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
const seam = paint('#000', line('118,72 120,86 117,100', 0.8), line('108,100 122,103 136,101', 0.8));
const sweater = paint('#303131', shape('113,64,8 134,60,8 142,78,8 139,108,5 103,109,5 104,82,14'));
const nearArm = (hand, skin = light) => [
  arm(skin, `138,96,8 ${hand},97,6`, 'closed', 0.85),
  paint('#303131', limb(`118,74,17 124,99,14 ${hand - 7},97,9`)),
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
    { skin: light, hair: 'long', isHairBehind: true, wears: { earring: '#D63636' } },
  ),
  arm(light, '138,84,10 156,90,9 165,66,6', 'open', 0.95),
  sweater,
  paint('#303131', limb('130,72,15 150,90,13 157,85,11')),
  nearArm(158),
  seam,
  laptopToRight,
  deskCalendar(202, 98),
  tallPlant({ x: 40, y: 191, scale: 0.85 }, '#EEE', '#E2E2E2'),
  messageCard(17, 16, 80, [pill(44, 88, 22, 23.6), pill(44, 68, 27, 28.6)]),
  floorLamp({ x: 284, y: 191 }),
];

export const Courses = [
  paint('#F6F6F6', helloBlob),
  ...moved(
    [
      deskToRight,
      legsToRight,
      head({ x: 124, y: 40, scale: 1.1 }, { skin: DARK, hair: 'short' }),
      arm(DARK, '136,90,10 150,98,9 176,95,6', 'closed', 0.85),
      sweater,
      nearArm(166, DARK),
      seam,
      laptopToRight,
      deskCalendar(206, 98),
      stroke('#E2E2E2', 1.2, path('121,43 124,60 134,76 142,92 160,97')),
      paint('#BDBDBD', disc(121, 42, 2.6)),
    ],
    { y: 10 },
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
    head({ x: x + 1, y: y - 1, scale: 1.15, isMirrored: true }, look),
    paint(
      cable,
      disc(x + 4, y + 1.3, 2.2),
      line(`${x + 4},${y + 2} ${x + 6},${y + 14} ${x + 3},${y + 27}`, 1.2),
    ),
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
        arm(light, '136,90,10 150,98,9 176,95,6', 'closed', 0.85),
        sweater,
        nearArm(156),
        seam,
        head({ x: 124, y: 41, scale: 0.95 }, { skin: light, hair: 'bun', hairColour: '#BDBDBD' }),
        laptopToRight,
        paint(ACCENT, limb('112,116,25 168,116,20 185,179,9')),
        paint('#616161', disc(122, 43, 4.2), line('122,40 118,34 121,28', 1.8)),
        stroke('#616161', 1.2, path('122,45 132,50 133,47'), path('121,46 118,66 126,84 146,98')),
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
