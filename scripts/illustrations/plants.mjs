import { blob, box, disc, layered, limb, line, moved, PALE_SHADE, paint, path, shape } from './pen.mjs';

/** A pot, wider at its top, with a white band below the rim. */
export const pot = (left, right, top, bottom, colour = '#EEE', bands = 1) => {
  const inset = (right - left) * 0.2;
  const rim = top + (bottom - top) * 0.25;
  return [
    paint(
      colour,
      shape(`${left},${top} ${right},${top} ${right - inset},${bottom} ${left + inset},${bottom}`, 1.5),
    ),
    paint('#FFF', ...Array.from({ length: bands }, (_, i) => box(left, right, rim + i * 3, rim + i * 3 + 1))),
  ];
};

/** Two wavy leaves in a small pot, its foot at the origin. */
export const smallPlant = place =>
  moved(
    [
      paint('#EEE', line('-6,-16,1 -10,-28,11 -9,-36,8 -12,-44,14 -8,-54,8 -7,-60,9 0,-69,0.4')),
      paint(PALE_SHADE, line('-6,-16 -10,-40 -3,-64', 1.1)),
      paint('#EEE', line('2,-16,1 5,-26,10 6,-32,7 9,-39,11 10,-46,7 15,-54,0.4')),
      paint(PALE_SHADE, line('2,-16 7,-36 13,-50', 1.1)),
      pot(-16, 16, -24, 0),
    ],
    place,
  );

/** Long pointed leaves on stalks in a tall pot, its foot at the origin. */
export const tallPlant = (place, colour = '#EEE', potColour = colour) =>
  moved(
    [
      paint(colour, line('0,-18,1 -2,-50,1.5 2,-66,17 6,-84,11 11,-103,0.4')),
      paint(colour, line('-2,-18,1 -8,-42,1.5 -16,-54,14 -23,-62,10 -29,-76,0.4')),
      paint(colour, line('3,-18,1 9,-38,1.5 16,-48,13 22,-54,10 30,-61,0.4')),
      paint(colour, line('-3,-18,1 -9,-30,1.5 -17,-35,10 -23,-36,8 -31,-33,0.4')),
      paint(
        '#FFF',
        line('0,-50 3,-72 9,-97', 0.8),
        line('-11,-47 -18,-58 -26,-71', 0.8),
        line('12,-42 19,-51 27,-58', 0.8),
      ),
      pot(-14, 14, -20, 0, potColour, 2),
    ],
    place,
  );

/** Two long leaves in a pot, its foot at the origin. */
export const twoLeaves = place =>
  moved(
    [
      paint('#EEE', line('-1,-18,1 -9,-34,13 -24,-48,17 -40,-60,9 -50,-73,0.4')),
      paint('#EEE', line('1,-18,1 3,-36,11 -1,-54,16 -6,-66,9 -7,-76,0.4')),
      paint('#E2E2E2', shape('-11,-21,1 11,-21,1 7.5,0,1.5 -7.5,0,1.5')),
      paint('#FFF', box(-11, 11, -16, -14.8)),
    ],
    place,
  );

/** One leaf with open slits on a stem in a pot, its foot at the origin. */
export const splitLeaf = place => {
  const leaf = path('0,-34 -8,-30 -16,-34 -19,-44 -17,-55 -10,-62 2,-65 19,-64 18,-52 15,-40 8,-31 0,-34');
  const slits = ['-17,-38 -8,-41', '-17,-49 -7,-48', '-9,-60 -3,-53', '16,-46 7,-45', '11,-33 5,-39'];
  return moved(
    [
      paint('#EEE', leaf, ...slits.map(slit => line(slit.replaceAll(/(?= |$)/g, ',2.4')))),
      layered(line('0,-18,1.6 -1,-32,1.6 3,-46,1.4 12,-58,0.6'), '#EEE', PALE_SHADE),
      paint('#E2E2E2', shape('-13.5,-20,1 13.5,-20,1 9,0,1.5 -9,0,1.5')),
      paint('#FFF', box(-13, 13, -15, -14), box(-13, 13, -9, -8)),
    ],
    place,
  );
};

/** A lobed leaf, like that of an oak. */
export function oakLeaf(base, tip, width) {
  const along = (part, side = 0) => {
    const [dx, dy] = [tip[0] - base[0], tip[1] - base[1]];
    const length = Math.hypot(dx, dy);
    return [
      base[0] + dx * part - (dy / length) * side * width,
      base[1] + dy * part + (dx / length) * side * width,
    ];
  };
  const lobes = [0.1, 0.6, 1.2, 0.75, 1.65, 1, 1.7, 0.9, 1.1, 0.6, 0.1];
  const outline = line(lobes.map((lobe, i) => [...along(0.03 + i * 0.097), lobe * width]).join(' '));
  const vein = (from, to) => line(`${from} ${to}`, 1.2);
  return [
    paint('#E2E2E2', outline),
    paint('#FFF', vein(along(0.05), along(0.93))),
    paint(
      '#FFF',
      ...[
        [0.27, 0.6],
        [0.47, 0.62],
        [0.67, 0.34],
      ].flatMap(([at, reach]) => [1, -1].map(side => vein(along(at), along(at + 0.14, side * reach)))),
    ),
  ];
}

/** A tree with an oval crown, its foot at the origin. */
export const tree = place =>
  moved(
    [
      paint('#EEE', disc(0, -70, 23, 42)),
      paint(
        PALE_SHADE,
        line('0,0 0,-104', 1.6),
        line('0.8,-52 13,-68', 1.2),
        line('-0.8,-42 -14,-60', 1.2),
        line('0.8,-72 10,-86', 1.2),
        line('-0.8,-66 -11,-82', 1.2),
      ),
    ],
    place,
  );

/** A round bush with the veins of a leaf, its foot at the origin. */
export const roundBush = (place, colour = '#EEE', veins = PALE_SHADE) =>
  moved(
    [
      paint(colour, blob('0,0 -14,-1 -24,-12 -26,-28 -18,-48 -6,-57 4,-57 18,-48 26,-28 24,-12 14,-1')),
      paint(
        veins,
        line('0,0 0,-52', 1.2),
        ...[-8, -20, -32].flatMap(y =>
          [1, -1].map(side => line(`${side * 0.6},${y} ${side * 17},${y - 13}`, 1)),
        ),
      ),
    ],
    place,
  );

export const cloud = (x, y, scale = 1) =>
  moved(paint('', blob('1,0 0,-5 5,-8 10,-8 13,-15 21,-16 27,-10 33,-9 36,-4 34,0 18,0.5')), {
    x,
    y,
    scale,
  })[0].outline;

export const cactus = place =>
  moved(
    [
      paint('#EEE', blob('-6,-43 -3,-48 0,-44 3,-48 6,-43 0,-38')),
      paint('#EEE', limb('0,-18,17 0,-36,17')),
      paint('#EEE', limb('0,-24,6 -14,-24,6 -14,-34,6'), limb('9,-27,5 15,-27,5 15,-38,5')),
      pot(-12, 12, -20, 0, '#EEE', 2),
    ],
    place,
  );
