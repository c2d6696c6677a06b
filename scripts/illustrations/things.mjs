import {
  ACCENT,
  box,
  disc,
  HIGHLIGHT,
  layered,
  line,
  moved,
  paint,
  path,
  pill,
  ring,
  SHADE,
  SOFT_HIGHLIGHT,
  shape,
  stroke,
} from './pen.mjs';

/** Lines of text: [left, right, top] each. */
export const textLines = (colour, height, ...lines) =>
  paint(colour, ...lines.map(([left, right, top]) => pill(left, right, top, top + height)));

export const scribble = (x, y, scale = 1) =>
  moved(stroke('#FFF', 1.6, path('0,6 4,0 5,6 9,1 10,6 13,3 16,6 20,0 21,6 25,3 29,5')), { x, y, scale });

export const bricks = (...places) => paint('#EEE', ...places.map(([x, y]) => box(x, x + 21, y, y + 10, 3.7)));

export const exclamationMark = (x, y, scale = 1, colour = '#FFF') =>
  moved(paint(colour, shape('-2.8,-11,2 2.8,-11,2 1.8,4,1.5 -1.8,4,1.5'), disc(0, 9.5, 2.9)), {
    x,
    y,
    scale,
  });

export const alertBadge = (x, y, radius) => [
  paint(ACCENT, disc(x, y, radius)),
  exclamationMark(x, y, radius / 19),
];

export const browserWindow = (left, right, top, bottom, bar = 12) => [
  paint('#EEE', box(left, right, top, bottom, 3)),
  paint('#E2E2E2', shape(`${left},${top},3 ${right},${top},3 ${right},${top + bar} ${left},${top + bar}`)),
  paint('#FAFAFA', ...[7, 15, 22].map(x => disc(left + x, top + bar / 2, 2.6))),
];

/** A page with a coloured head, a scribble on it and seven lines of text. */
export const page = (left, top, head) => [
  paint('#EEE', box(left + 3, left + 87, top + 3, top + 115, 4)),
  paint('#FFF', box(left, left + 84, top, top + 112, 4)),
  paint(head, box(left + 9, left + 75, top + 11, top + 31, 2)),
  scribble(left + 18, top + 18),
  textLines('#E2E2E2', 3, ...[41, 50, 59, 68, 77, 86].map(y => [left + 9, left + 75, top + y]), [
    left + 9,
    left + 46,
    top + 95,
  ]),
];

/** A video with its play button. */
export const videoCard = (left, top, width = 69) => {
  const [right, middle] = [left + width, left + width / 2];
  return [
    paint('#E2E2E2', box(left, right, top, top + 50, 2)),
    paint('#BDBDBD', box(left, right, top + 43, top + 50)),
    paint(ACCENT, disc(middle, top + 22, 10)),
    paint(
      '#FFF',
      shape(`${middle - 3},${top + 17} ${middle + 6},${top + 22} ${middle - 3},${top + 27}`, 0.8),
    ),
    paint('#F5F5F5', pill(left + 5, right - 5, top + 45.7, top + 47.3)),
    paint('#CECECE', pill(left + 5, left + width * 0.59, top + 45.7, top + 47.3)),
  ];
};

export const textCard = (left, top) => [
  paint('#EEE', box(left, left + 56, top, top + 26, 2)),
  textLines('#CECECE', 2.6, [left + 7, left + 50, top + 7.5], [left + 7, left + 28, top + 15.5]),
];

/** A picture with text beside and below it. */
export const pictureCard = (left, top) => [
  paint('#EEE', box(left, left + 37, top, top + 50, 2)),
  paint('#CECECE', box(left + 4, left + 15, top + 12, top + 27)),
  textLines(
    '#CECECE',
    1.8,
    ...[13, 18.5, 24].map(y => [left + 18, left + 33, top + y]),
    ...[34, 42].map(y => [left + 4, left + 33, top + y]),
  ),
];

/** A desktop screen on its stand, 157 wide. */
export const monitor = place =>
  moved(
    [
      paint(
        '#E2E2E2',
        box(71, 228, 52, 152, 5),
        shape('137,152 162,152 165,166 134,166'),
        box(126, 173, 166, 171, 2),
      ),
      paint('#BDBDBD', shape('137,152 162,152 163,164')),
      paint('#FFF', shape('74,55,3 225,55,3 225,134 74,134')),
      paint('#CECECE', disc(149.5, 143, 3.1)),
    ],
    place,
  );

/** A floor and pieces of wall, as screens stand in front of. */
export const wallAndFloor = (floor = 171) =>
  paint(
    '#EEE',
    pill(31, 268, floor, floor + 5),
    box(36, 57, 69, 79, 3.7),
    box(43, 64, 81, 91, 3.7),
    box(204, 226, 30, 40, 3.7),
  );

/** A calendar sheet with a coloured head, two rings and six days. */
export const calendarSheet = [
  paint('#FFF', box(95, 205, 47, 171, 5)),
  paint(ACCENT, shape('95,47,5 205,47,5 205,76 95,76')),
  paint('#000', disc(122, 61, 4), disc(178, 61, 4)),
  paint('#CECECE', pill(120, 124, 38, 62), pill(176, 180, 38, 62)),
  paint('#E2E2E2', ...[90, 125].flatMap(y => [107, 138, 169].map(x => box(x, x + 24, y, y + 25, 3)))),
];

/** A padlock about (x, y), whose body has this radius. */
export const padlock = (x, y, radius) => {
  const bow = (half, top) => {
    const [left, right] = [x - half * radius, x + half * radius];
    return shape(
      `${left},${y} ${left},${top},${half * radius} ${right},${top},${half * radius} ${right},${y}`,
    );
  };
  const leg = side =>
    shape(
      [
        [0.57, 0.99],
        [0.35, 1.07],
        [0.35, 0.5],
        [0.57, 0.5],
      ]
        .map(([across, up]) => [x + side * across * radius, y - up * radius])
        .join(' '),
    );
  return [
    paint(ACCENT, bow(0.57, y - 1.76 * radius), bow(0.35, y - 1.54 * radius)),
    paint(SHADE, leg(-1), leg(1)),
    paint(ACCENT, disc(x, y, radius)),
    paint(HIGHLIGHT, disc(x, y, 0.63 * radius)),
    paint('#F6F6F6', disc(x, y - 0.14 * radius, 0.17 * radius)),
    paint('#F6F6F6', pill(x - 0.075 * radius, x + 0.075 * radius, y - 0.14 * radius, y + 0.31 * radius)),
  ];
};

/** An open envelope with a letter in it, 118 wide and 115 high, its upper left corner at the origin. */
export const openEnvelope = place =>
  moved(
    [
      ...layered(box(0, 118, 42, 115, 4), ACCENT, SHADE),
      paint(ACCENT, shape('0,44,3 59,0,6 118,44,3')),
      paint('#F5F5F5', box(12, 106, 16, 100, 3)),
      textLines('#BDBDBD', 3.5, [24, 60, 28], [24, 94, 39], [24, 94, 50], [24, 94, 61]),
      ...layered(shape('118,44,2 118,115,4 10,115,4'), ACCENT, SOFT_HIGHLIGHT),
      paint(ACCENT, shape('0,44,2 0,115,4 108,115,4')),
    ],
    place,
  );

/** A ring with a shadow of its edge on the glass. The scene behind the lens is hidden. */
export const lens = (x, y, outer, inner, shadow, ...seen) => [
  paint('#FFF', disc(x, y, (outer + inner) / 2)),
  ...seen,
  paint('#EEE', disc(x, y, inner), disc(x + shadow, y + 4, inner)),
  paint(ACCENT, ring(x, y, outer, inner)),
];

const arc = (x, y, up) =>
  line(`${x - 5},${y} ${x - 3},${y - up * 0.8} ${x},${y - up} ${x + 3},${y - up * 0.8} ${x + 5},${y}`, 2.6);
export const eyes = {
  awake: [...arc(-10, 0, 4.5), ...arc(10, 0, 4.5)],
  asleep: [...arc(-10, -2, -4), ...arc(10, -2, -4)],
};
export const mouths = { smile: line('-9,9 -5,14 0,15.5 5,14 9,9', 2.6), sleeping: disc(0, 12, 3, 4) };

/** A price tag with a face, and the trolley that it lies in. */
export const tagInTrolley = (face, between = []) => [
  ...moved(
    [
      ...layered(
        [...shape('-30,-26,6 -9,-46,6 9,-46,6 30,-26,6 30,50,6 -30,50,6'), ...disc(0, -34, 5)],
        ACCENT,
        HIGHLIGHT,
      ),
      paint(ACCENT, shape('30,-20 34,-14,4 34,53,6 -24,54,4 -28,50,4 30,49,6')),
      paint(ACCENT, line('0,-34 4,-50 16,-60 24,-54 16,-44 0,-34', 2.4)),
      paint(SHADE, ...face),
    ],
    { x: 158, y: 74, turn: 14 },
  ),
  between,
  stroke(
    '#BDBDBD',
    4,
    shape('66,74 84,74,4 104,146,6 206,146'),
    shape('90,98 222,98,4 208,134,4 100,134'),
    path('106,146 100,158 112,162 206,162'),
  ),
  stroke(
    '#BDBDBD',
    2,
    shape('95,116 214,116'),
    ...[112, 132, 152, 172, 192].map((x, i) => shape(`${x},98 ${x + 5 - i * 2},134`)),
  ),
  paint('#BDBDBD', ring(122, 174, 9, 4)),
  paint('#BDBDBD', ring(194, 174, 9, 4)),
];

export const capitalA = (x, y, size) => {
  const at = (across, down) => `${x + across * size},${y + down * size}`;
  return [
    ...shape(
      [
        at(0, 1),
        at(0.38, 0),
        at(0.62, 0),
        at(1, 1),
        at(0.77, 1),
        at(0.7, 0.79),
        at(0.3, 0.79),
        at(0.23, 1),
      ].join(' '),
    ),
    ...shape([at(0.5, 0.2), at(0.63, 0.6), at(0.37, 0.6)].join(' ')),
  ];
};
export const smallA = (x, y, scale = 1, colour = '#9E9E9E') =>
  moved([paint(colour, ring(-0.5, 0, 4.5, 2.3)), paint(colour, box(2.4, 4.8, -4.5, 4.5))], { x, y, scale });

/** A mug with steam rising from it, its foot at the origin. */
export const mug = (place, colour = '#E2E2E2', steam = '#F5F5F5') =>
  moved(
    [
      paint(colour, ring(-9, -8, 5.5, 3)),
      paint(colour, shape('-8,-17,1 10,-17,1 9,0,4 -7,0,4')),
      paint(
        steam,
        line('0,-20,0.5 -2,-25,3 3,-30,4 1,-36,3 4,-42,0.5'),
        line('7,-21,0.5 6,-25,2.5 8,-29,0.5'),
      ),
    ],
    place,
  );
