import {
  blob,
  DARK_SKIN_SHADE,
  disc,
  LIGHT_SKIN_SHADE,
  limb,
  line,
  moved,
  paint,
  path,
  ring,
  shape,
  stroke,
} from './pen.mjs';

const DARK_SKINS = ['#BD6665', '#A04E2C'];
const skinShade = skin => (DARK_SKINS.includes(skin) ? DARK_SKIN_SHADE : LIGHT_SKIN_SHADE);

/** Heads look to the right; their skull has a radius of 10 about the origin. */
const FACE = shape(
  '-7,-7,4 6,-9.5,6 7.6,-3,2 10.8,2.2,1.5 8.4,3.6,1 8.8,7,1 7.6,11.4,4 1,11.4,3 -6.8,9,3 -8,4,3',
);
const JAW_SHADE = blob('-4,8 2,10.5 2.4,12 1.6,15.5');
const EAR = disc(-2.6, 2, 2, 2.8);

const HAIR = {
  short: blob('8,-6.5 6,-11.5 -1,-13 -8,-10.5 -11.5,-3 -9.5,5 -6.5,8.5 -5,5 -4.5,0 -2,-2 0,1 1.2,-3.5 4,-6'),
  bun: blob(
    '7.5,-6 6.5,-11 0,-13 -7,-11.5 -10,-14.5 -15.5,-14 -18,-9 -15.5,-4.5 -11,-4 -9.5,3 -6,6.5 -4.5,1 -1,-3 4,-5',
  ),
  long: blob(
    '7.5,-6 6,-11.5 -1,-13 -8.5,-10.5 -12.5,-2 -13,10 -14.5,24 -17,34 -9,32 -3,26 -4,14 -5,6 -3.5,-1 1,-5',
  ),
  bob: blob('7.5,-6 6,-11.5 -1,-13 -9,-10.5 -13,-2 -14,10 -13,17 -7,18 -3,15 -4.5,6 -3.5,-1 1,-5'),
  wavy: blob(
    '5,-8 1,-12.5 -2,-14 -3,-19 -9,-21 -14,-17 -12,-11 -14,-3 -12,6 -16,14 -13,22 -16,31 -8,36 -2,30 4,28 2,20 5,12 2,5 4,-1',
  ),
  round: blob('7.5,-5 9,-11 4,-17.5 -5,-19 -14,-15 -18,-6 -16,4 -10,9 -6,7 -4.5,2 -1.5,-1 1,-4 4,-5.5'),
};
const BEARD = blob('-4.5,1 -2,2.5 0,6 3.5,6.5 5.5,4.5 8.6,4.6 9,8 8.3,12.5 4,14 -1,11.5 -5,6.5');
const MASK = shape('-2,1 2,3 10.6,2 9.6,8,2 7.4,12.4,3 2.5,11.8,3 1.5,7 -2.4,2');
const CAP = [
  shape('7,-4,1 8.5,-8,2 5,-13.5,6 -5,-14,7 -11.5,-9,5 -10.5,-2.5,1 -2,-5.5,2'),
  shape('3,-7.5,1 16,-4.8,2 17,-2.8,1 6,-4,1'),
];

const HIDING_EARS = ['bob', 'wavy'];

/** From the nape of a head to a place between the shoulders, where it ends as a round neckline. */
function neck(skin, place, to, collar) {
  const { scale = 1, isMirrored } = place;
  const [{ outline }] = moved({ outline: [[[-2.4, 5]]] }, place);
  const [[[fromX, fromY]]] = outline;
  const [x, y] = to ?? [fromX, fromY + 13 * scale];
  const [top, half] = [-Math.hypot(x - fromX, y - fromY) / scale, 5.2];
  const turn = (Math.atan2((fromX - x) * (isMirrored ? -1 : 1), y - fromY) * 180) / Math.PI;
  const layers = [
    paint(skin, [
      [
        [-4.6, top],
        [4.6, top],
        [half, 0],
        [half, 4, -half, 4, -half, 0],
      ],
    ]),
    collar
      ? paint(
          collar,
          line(`${-half - 0.4},-0.8 ${-half + 0.8},1.8 0,3.3 ${half - 0.8},1.8 ${half + 0.4},-0.8`, 0.9),
        )
      : [],
  ];
  return moved(layers, { x, y, scale, isMirrored, turn });
}

/**
 * A head in profile, whose neck ends at `neckTo`. The hair is one of HAIR; `wears` adds a beard, glasses, a cap, an earring
 * or a collar, which take the colours that stand there.
 */
export function head(place, { skin, hair, hairColour = '#000', isHairBehind, neckTo, wears = {} }) {
  const outline = HAIR[hair];
  const behind = isHairBehind && paint(hairColour, outline);
  const layers = [
    paint(skin, FACE),
    paint(skinShade(skin), JAW_SHADE),
    !behind && outline && paint(hairColour, outline),
    wears.beard && paint(wears.beard, BEARD),
    !HIDING_EARS.includes(hair) && paint(skin, EAR),
    wears.glasses && [
      paint(wears.glasses, ring(6.4, 0.6, 3.2, 2.4)),
      paint(wears.glasses, line('-3,-0.2 3.4,0.2', 0.8)),
    ],
    wears.mask && paint(wears.mask, MASK),
    wears.cap && CAP.map(part => paint(wears.cap, part)),
    wears.earring && paint(wears.earring, ring(-2.6, 7, 2.2, 1.3)),
  ];
  return [
    behind ? moved(behind, place) : [],
    neck(skin, place, neckTo, wears.collar),
    moved(layers.flat(Infinity).filter(Boolean), place),
  ];
}

/** Hands reach to the right from the wrist at the origin, which is 6 wide; the thumb is on top. */
const HANDS = {
  open: blob(
    '-1,-3 2.4,-3.5 4,-7.4 6.1,-8.4 7,-6.4 6.4,-3.6 10,-3.4 14.6,-2.4 15,-0.8 12,0.5 8.6,2.8 4,3.7 -1,3',
  ),
  pointing: blob('-1,-3 3,-3.7 8,-3.3 15.4,-2.8 16,-1.6 15.2,-0.6 9.4,-0.3 9.8,2 7.8,3.7 4,3.9 -1,3'),
  closed: blob('-1,-3 2.5,-3.9 7,-3.9 9.2,-1.4 8.8,2 6.2,4.1 2.5,3.9 -1,3'),
  /** On a keyboard, a table or a lap. */
  resting: blob('-1,-3 3,-3.6 7.4,-2.8 11.6,-0.6 14,2 13,3.3 8,3.1 3,3.5 -1,3'),
  /** At the side of somebody who walks. */
  hanging: blob('-1,-3 3,-3.7 6,-3.4 9.6,-4.6 11,-3.6 9.8,-1.8 13.2,-0.9 13.6,0.9 10,2.7 4,3.7 -1,3'),
};
/** Bare arms end in a hand, as wide as the wrist, which goes on in the direction of the last piece. */
export function arm(skin, text, hand = 'open', isMirrored = false) {
  const [before, wrist] = text
    .trim()
    .split(/\s+/)
    .slice(-2)
    .map(point => point.split(',').map(Number));
  const turn =
    (Math.atan2(wrist[1] - before[1], (wrist[0] - before[0]) * (isMirrored ? -1 : 1)) * 180) / Math.PI;
  const place = { x: wrist[0], y: wrist[1], turn, scale: wrist[2] / 6, isMirrored };
  return [paint(skin, limb(text)), ...moved(paint(skin, HANDS[hand]), place)];
}

const SHOE = shape('-4.8,-5,1 4.2,-5.5,1 8,0.5,5 17,3.4,4 20.5,8,2 -5.4,8,1.5');
const LACES = path('6,0 10,-6 14,-5 9,1 15,-1 18,1 10,2.5');
/** Shoes point to the right from the ankle at the origin. Trousers are painted after them. */
export const shoe = (place, colour = '#000', laces) =>
  moved([paint(colour, SHOE), laces ? stroke(laces, 0.7, LACES) : []], place);
