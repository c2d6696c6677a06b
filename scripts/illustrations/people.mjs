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
export const skinShade = skin => (DARK_SKINS.includes(skin) ? DARK_SKIN_SHADE : LIGHT_SKIN_SHADE);

/** Heads look to the right; their skull has a radius of 10 about the origin. */
const FACE = shape(
  '-7,-7,4 6,-9.500,6 7.600,-3,2 10.800,2.200,1.500 8.400,3.600,1 8.800,7,1 7.600,11.400,4 2,11.400,3 2.600,20,1 -7,20,1 -8,4,3',
);
const JAW_SHADE = shape('-3,7,1 2,11.400,1 2.300,16,1');
const EAR = disc(-2.6, 2, 2, 2.8);

const HAIR = {
  short: blob(
    '8,-6.500 6,-11.500 -1,-13 -8,-10.500 -11.500,-3 -9.500,5 -6.500,8.500 -5,5 -4.500,0 -2,-2 0,1 1.200,-3.500 4,-6',
  ),
  bun: blob(
    '7.500,-6 6.500,-11 0,-13 -7,-11.500 -10,-14.500 -15.500,-14 -18,-9 -15.500,-4.500 -11,-4 -9.500,3 -6,6.500 -4.500,1 -1,-3 4,-5',
  ),
  long: blob(
    '7.500,-6 6,-11.500 -1,-13 -8.500,-10.500 -12.500,-2 -13,10 -14.500,24 -17,34 -9,32 -3,26 -4,14 -5,6 -3.500,-1 1,-5',
  ),
  bob: blob('7.500,-6 6,-11.500 -1,-13 -9,-10.500 -13,-2 -14,10 -13,17 -7,18 -3,15 -4.500,6 -3.500,-1 1,-5'),
  round: blob(
    '7.500,-5 9,-11 4,-17.500 -5,-19 -14,-15 -18,-6 -16,4 -10,9 -6,7 -4.500,2 -1.500,-1 1,-4 4,-5.500',
  ),
};
const BEARD = blob(
  '-4.500,1 -2,2.500 0,6 3.500,6.500 5.500,4.500 8.600,4.600 9,8 8.300,12.500 4,14 -1,11.500 -5,6.500',
);
const CAP = [
  shape('7,-4,1 8.500,-8,2 5,-13.500,6 -5,-14,7 -11.500,-9,5 -10.500,-2.500,1 -2,-5.500,2'),
  shape('3,-7.500,1 16,-4.800,2 17,-2.800,1 6,-4,1'),
];

/**
 * A head in profile. The hair is one of HAIR; `wears` adds a beard, glasses, a cap or an earring, which take the colours
 * that stand there.
 */
export function head(place, { skin, hair, hairColour = '#000', isHairBehind, wears = {} }) {
  const outline = HAIR[hair];
  const behind = isHairBehind && paint(hairColour, outline);
  const layers = [
    behind,
    paint(skin, FACE),
    paint(skinShade(skin), JAW_SHADE),
    !behind && outline && paint(hairColour, outline),
    wears.beard && paint(wears.beard, BEARD),
    hair !== 'none' && paint(skin, EAR),
    wears.glasses && [
      paint(wears.glasses, ring(6.4, 0.6, 3.2, 2.4)),
      paint(wears.glasses, line('-3,-.200 3.400,.200', 0.8)),
    ],
    wears.cap && CAP.map(part => paint(wears.cap, part)),
    wears.earring && paint(wears.earring, ring(-2.6, 7, 2.2, 1.3)),
  ];
  return moved(layers.flat(Infinity).filter(Boolean), place);
}

/** Hands reach to the right from the wrist at the origin. */
const HANDS = {
  open: blob('-1,-2.200 2,-3 3.500,-6.500 5.500,-6 5.200,-3 9.500,-2.800 12,-1 11,1.200 5,2.800 -1,2.200'),
  pointing: blob('-1,-2.300 3,-3 7,-2.600 13,-2.300 13.500,-1 7.500,-.300 7.800,1.600 4,2.800 -1,2.200'),
  closed: blob('-1,-2.300 2.500,-3.400 6.500,-3 7.500,0 6,3 2,3 -1,2.200'),
};
/** Bare arms end in a hand, which goes on in the direction of the last piece. */
export function arm(skin, text, hand = 'open', scale = 1, isMirrored = false) {
  const [before, wrist] = text
    .trim()
    .split(/\s+/)
    .slice(-2)
    .map(point => point.split(',').map(Number));
  const turn =
    (Math.atan2(wrist[1] - before[1], (wrist[0] - before[0]) * (isMirrored ? -1 : 1)) * 180) / Math.PI;
  const place = { x: wrist[0], y: wrist[1], turn, scale, isMirrored };
  return [paint(skin, limb(text)), ...moved(paint(skin, HANDS[hand]), place)];
}

const SHOE = shape('-4.500,-3,1 4.500,-3,1 9,2,4 19,4.500,3 21,8,2 -5,8,1.500');
const LACES = path('6,0 10,-6 14,-5 9,1 15,-1 18,1 10,2.500');
/** Shoes point to the right from the ankle at the origin. */
export const shoe = (place, colour = '#000', laces) =>
  moved([paint(colour, SHOE), laces ? stroke(laces, 0.7, LACES) : []], place);
