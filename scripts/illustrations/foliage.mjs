import { blob, line, moved, paint, path, within } from './pen.mjs';

/** Four tall pointed leaves that rise from the origin. */
export const fan = place =>
  moved(
    [
      paint('#EEE', line('0,0,2 -14,-50,22 -22,-96,16 -26,-128,0.4')),
      paint('#EEE', line('0,0,2 0,-60,24 2,-112,18 2,-152,0.4')),
      paint('#EEE', line('0,0,2 16,-60,24 32,-110,18 42,-149,0.4')),
      paint('#EEE', line('0,0,2 24,-38,21 44,-70,14 57,-97,0.4')),
      paint(
        '#FAFAFA',
        line('0,0 -14,-50 -22,-96 -25,-120', 1),
        line('0,0 0,-60 2,-112 2,-144', 1),
        line('0,0 16,-60 32,-110 40,-142', 1),
        line('0,0 24,-38 44,-70 55,-93', 1),
      ),
    ],
    place,
  );

/** Lobed on the left and on top; its foot is at the origin. */
export const lobedBush = (place, colour = '#EEE') =>
  moved(
    paint(
      colour,
      blob(
        '-30,0 -44,-6 -46,-20 -38,-30 -46,-42 -42,-58 -30,-62 -32,-78 -20,-90 -8,-88 -2,-104 14,-107 24,-96 34,-88 38,-72 36,-50 44,-34 42,-10 32,0',
      ),
    ),
    place,
  );

const SHRUB = path(
  '0,0 -12,-1 -24,-4 -32,-14 -28,-24 -35,-34 -32,-46 -22,-50 -24,-62 -16,-72 -8,-70 -3,-80 0,-78 0,-40',
);
/** A wavy shrub with a straight right edge, its foot at the origin. */
export const halfShrub = place =>
  moved(
    within(
      SHRUB,
      '#EEE',
      paint(
        '#E2E2E2',
        line('-4,4 -9,-30 -4,-76', 1),
        line('-6,-10 -20,-16 -34,-16', 0.9),
        line('-8,-28 -20,-38 -36,-40', 0.9),
        line('-8,-46 -16,-56 -26,-60', 0.9),
        line('-8,-20 -3,-30 3,-36', 0.9),
        line('-8,-40 -4,-50 3,-56', 0.9),
      ),
    ),
    place,
  );
