import { blob, paint, shape } from './pen.mjs';
import { bricks, eyes, mouths, tagInTrolley } from './things.mjs';

const wall = [
  paint('#F6F6F6', blob('110,12 66,34 44,84 50,140 92,180 158,190 220,178 256,134 254,80 222,36 168,16')),
  bricks([58, 60], [70, 73], [226, 112], [214, 125], [236, 125], [210, 40]),
];

export const Cart = [wall, tagInTrolley([eyes.awake, mouths.smile])];

const letterZ = (x, y, size) => {
  const [right, bottom, bar] = [x + size, y + size, size * 0.22];
  return shape(
    `${x},${y} ${right},${y} ${right},${y + bar} ${x + bar * 1.6},${bottom - bar} ${right},${bottom - bar} ${right},${bottom} ${x},${bottom} ${x},${bottom - bar} ${right - bar * 1.6},${y + bar} ${x},${y + bar}`,
  );
};

export const EmptyCart = [
  wall,
  tagInTrolley(
    [eyes.asleep, mouths.sleeping],
    paint('#CECECE', letterZ(210, 62, 8), letterZ(221, 46, 11), letterZ(235, 24, 15)),
  ),
];
