import { laptop } from './furniture.mjs';
import { ACCENT, box, limb, line, paint, path, pill, SHADE, shape, stroke, within } from './pen.mjs';
import { arm, head, shoe } from './people.mjs';

/** Sitting on a stool, to the left: a bent knee in front, the other foot under the seat. */
export const legsToLeft = [
  paint(ACCENT, limb('184,117,27 126,118,20 157,173,9')),
  within(
    shape('135,124 162,126 185,170,4 177,175,4'),
    ACCENT,
    paint(SHADE, shape('130,130 190,131 168,140 146,146')),
  ),
  shoe({ x: 159, y: 176, turn: 62, isMirrored: true, scale: 0.95 }, '#000', '#E2E2E2'),
  shoe({ x: 183, y: 174, turn: 62, isMirrored: true, scale: 0.95 }, '#000', '#E2E2E2'),
];
export const stoolToLeft = paint(
  '#E2E2E2',
  pill(154, 208, 128, 132),
  box(166, 168.5, 132, 196),
  box(194, 196.5, 132, 196),
);

/** A man who types on a laptop, to the left. `look` tells his head. */
export const typingMan = (skin, look) => [
  arm(skin, '170,82,10 146,98,9 122,97,6', 'closed', 0.9, true),
  paint('#424242', shape('146,58,7 168,55,14 184,70,20 194,110,8 154,112,6 150,84,10')),
  paint('#000', line('158,62 153,84 154,104', 0.8)),
  arm(skin, '174,84,12 170,100,10 124,99,6', 'closed', 0.9, true),
  paint('#424242', limb('170,66,17 174,92,17')),
  paint('#000', line('163,70 165,84 166,96', 0.8)),
  head({ x: 149, y: 38, scale: 1.1, isMirrored: true }, { skin, hair: 'short', ...look }),
  paint('#E2E2E2', pill(77, 144, 103, 106), box(88, 90.5, 106, 196), box(130, 132.5, 106, 196)),
  legsToLeft,
  stoolToLeft,
  laptop(101, 103),
];

/** Sitting on a stool, to the right: one foot on its heel, the other under the seat. */
export const legsToRight = [
  stroke('#E0E0E0', 1.5, shape('142,131 148,190')),
  within(
    shape('136,122 164,122 141,181,4 131,179,4'),
    ACCENT,
    paint(SHADE, shape('120,127 170,127 158,142 130,136')),
  ),
  paint('#E0E0E0', pill(96, 155, 128, 132.5)),
  stroke('#E0E0E0', 1.5, shape('108,131 102,190')),
  paint(ACCENT, limb('112,116,25 168,116,20 185,179,9')),
  shoe({ x: 134, y: 184, scale: 0.85 }),
  stroke('#000', 0.5, path('134,188 126,192 120,198 117,195 123,194 130,199')),
  shoe({ x: 186, y: 182, scale: 0.85, turn: -8 }),
  stroke('#000', 0.5, path('192,181 196,172 202,169 201,175 193,181 188,170 183,168 185,175 192,181')),
];

export const deskToRight = [
  paint('#E2E2E2', pill(113, 232, 98, 101)),
  paint(
    '#E2E2E2',
    shape('126,101 128.5,101 122,188 119.5,188'),
    shape('217,101 219.5,101 226,188 223.5,188'),
  ),
];
export const laptopToRight = laptop(-29, 0, { x: 167, y: 98, isMirrored: true });
