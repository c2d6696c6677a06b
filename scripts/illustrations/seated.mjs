import { laptop } from './furniture.mjs';
import { ACCENT, box, line, paint, path, pill, SHADE, shape, sleeve, stroke, within } from './pen.mjs';
import { arm, head, shoe } from './people.mjs';

/** Sitting on a stool, to the left: a bent knee in front, the other foot under the seat. */
export const legsToLeft = [
  [159, 183].map(x => shoe({ x, y: 176, turn: 62, isMirrored: true, scale: 0.95 }, '#000', '#E2E2E2')),
  within(sleeve('146,124,26 181.5,174,10.5'), ACCENT, paint(SHADE, shape('124,110 190,131 168,140 146,146'))),
  paint(ACCENT, sleeve('184,117,27 126,118,20 157,174,10.5')),
];
export const stoolToLeft = paint(
  '#E2E2E2',
  pill(154, 208, 128, 132),
  box(166, 168.5, 132, 196),
  box(194, 196.5, 132, 196),
);

/** A man who types on a laptop, to the left. `look` tells his head. */
export const typingMan = (skin, look) => [
  arm(skin, '166,82,10 146,97,9 120,98,6.4', 'resting', true),
  paint('#424242', shape('146,60,7 166,55,16 184,70,20 194,110,8 154,112,6 150,84,10')),
  arm(skin, '174,84,12 171,100,10 124,100,6.4', 'resting', true),
  paint('#424242', sleeve('170,68,18 175,92,17')),
  paint('#000', line('161.6,71,0.4 164,82,1 166.4,92,1')),
  head(
    { x: 149, y: 38, scale: 1.1, isMirrored: true },
    { skin, hair: 'short', neckTo: [156, 61], ...look, wears: { collar: '#000', ...look.wears } },
  ),
  paint('#E2E2E2', pill(77, 144, 103, 106), box(88, 90.5, 106, 196), box(130, 132.5, 106, 196)),
  legsToLeft,
  stoolToLeft,
  laptop(101, 103),
];

/** Sitting on a stool, to the right: one foot on its heel, the other under the seat. */
export const legsToRight = [
  stroke('#E0E0E0', 1.5, shape('142,131 148,190')),
  shoe({ x: 134, y: 184, scale: 0.85 }),
  within(
    shape('132.5,128 154.5,128 139.8,182.6,0.8 129.3,181,0.8'),
    ACCENT,
    paint(SHADE, shape('120,120 175,120 158,142 130,136')),
  ),
  paint('#E0E0E0', pill(96, 155, 128, 132.5)),
  stroke('#E0E0E0', 1.5, shape('108,131 102,190')),
  shoe({ x: 186, y: 182, scale: 0.85, turn: -8 }),
  paint(ACCENT, sleeve('112,116,25 168,116,20 185.5,180,10.5')),
  stroke('#000', 0.5, path('134,188 126,192 120,198 117,195 123,194 130,199')),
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
