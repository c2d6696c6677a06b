import { fan, halfShrub, lobedBush } from './foliage.mjs';
import { blob, line, moved, paint, path, shape, stroke, within } from './pen.mjs';
import { oakLeaf, roundBush } from './plants.mjs';
import { padlock } from './things.mjs';

export const Password = [
  paint('#F6F6F6', blob('120,10 85,30 63,75 64,130 90,180 140,193 190,180 232,140 234,90 200,62 160,40')),
  oakLeaf([135, 150], [68, 104], 22),
  oakLeaf([165, 130], [221, 80], 20),
  padlock(150, 117, 45),
];

const LINK = path('-5,0 0,-3.2 5,0 0,3.2 -5,0');
/** Links in turn from the front and from the side, which hang between two points. */
const chain = ([fromX, fromY], [toX, toY], sag) => {
  const count = 11;
  const at = part => [
    fromX + (toX - fromX) * part,
    fromY + (toY - fromY) * part + sag * 4 * part * (1 - part),
  ];
  const links = Array.from({ length: count }, (_, i) => {
    const [[x1, y1], [x2, y2]] = [at(i / count), at((i + 1) / count)];
    const turn = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
    const link = { outline: i % 2 ? shape('-4,0 4,0') : LINK };
    return moved(link, { x: (x1 + x2) / 2, y: (y1 + y2) / 2, turn })[0].outline;
  });
  return stroke('#9E9E9E', 2, ...links);
};

const post = place =>
  moved(
    within(
      shape('-12,0 -12.5,-124,2 -3,-126,2 1,-119,1 6,-126,2 12.5,-122,2 12,0'),
      '#CECECE',
      paint(
        '#E2E2E2',
        line('-7,4 -5,-30 -8,-70 -6,-112', 1.2),
        line('7,4 9,-34 6,-66 8,-108', 1.2),
        line('1,4 0,-16 -4,-36 1,-52 5,-36 2,-18 3,4', 1.1),
        line('-1,-64 2,-84 -1,-106', 1.2),
        line('-14,-44 -10,-50 -14,-56', 1.2),
        line('14,-84 10,-90 14,-96', 1.2),
      ),
      paint('#E2E2E2', blob('0,-32 -2,-37 1,-42 3,-37')),
    ),
    place,
  );

export const RestrictAcess = [
  paint(
    '#F6F6F6',
    blob(
      '60,39 36,72 34,130 46,182 90,188 160,188 240,188 268,178 278,120 262,60 205,15 168,34 120,58 90,46',
    ),
  ),
  lobedBush({ x: 221, y: 187 }),
  lobedBush({ x: 84, y: 188, scale: 0.71 }, '#FAFAFA'),
  roundBush({ x: 215, y: 188, scale: 1.1 }, '#FAFAFA', '#EEE'),
  fan({ x: 73, y: 172 }),
  roundBush({ x: 39, y: 187, scale: 1 }, '#FAFAFA', '#EEE'),
  halfShrub({ x: 79, y: 188 }),
  halfShrub({ x: 239, y: 187, scale: 1.27, isMirrored: true }),
  padlock(151, 134, 29),
  chain([61, 76], [139, 104], 6),
  chain([163, 104], [241, 76], 6),
  post({ x: 66.5, y: 188 }),
  post({ x: 234.5, y: 187, isMirrored: true }),
];
