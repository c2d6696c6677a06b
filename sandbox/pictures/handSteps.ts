import { looks } from './people';
import { backdrop, drop, palm } from './subjects';

const { skin } = looks.ada;
/** The hand below the other one lies in its shadow. */
const SHADE = '#9c6540';

/** A closed hand from the side, with its thumb on top. */
const fist = (x: number, y: number, color: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M18-16H210V26H18Z" fill="${color}"/><rect x="-36" y="-34" width="72" height="70" rx="26" fill="${color}"/><path d="M-34-10H2M-34 6H2M-32 21H2" stroke="#00000022" stroke-width="4" stroke-linecap="round"/></g>`;
const foam = (places: [x: number, y: number, radius: number][]) =>
  places
    .map(
      ([x, y, radius]) =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" stroke="#a9dbea" stroke-width="3"/>`,
    )
    .join('');
const step = (number: number, hands: string, bubbles: [number, number, number][]) =>
  `${backdrop('#d5eef3', '#eefafb')}${drop(404, 62, 17, '#4aa8cf')}${drop(432, 92, 10, '#7cc4e0')}${hands}${foam(bubbles)}<circle cx="62" cy="58" r="30" fill="#15803d"/><text x="62" y="71" font-family="Open Sans" font-weight="700" font-size="36" text-anchor="middle" fill="#fff">${number}</text>`;

/** How hands are washed so that nothing is left out. */
export const handSteps = [
  step(1, `${palm(214, 150, 1.25, SHADE, 10)}${palm(268, 150, -1.25, skin, -10)}`, [
    [240, 64, 12],
    [196, 108, 9],
    [292, 100, 14],
  ]),
  step(2, `${palm(240, 160, 1.3, SHADE, -24)}${palm(246, 158, -1.3, skin, 24)}`, [
    [244, 150, 15],
    [214, 176, 9],
    [282, 184, 11],
  ]),
  step(3, `${palm(186, 150, 1.25, SHADE, 82)}${palm(296, 138, 1.25, skin, -82)}`, [
    [240, 92, 12],
    [262, 196, 14],
    [214, 190, 8],
  ]),
  step(4, `${palm(206, 156, 1.35, SHADE, -12)}${fist(248, 142, skin, -8)}`, [
    [200, 66, 12],
    [252, 92, 10],
    [292, 190, 13],
  ]),
  step(5, `${palm(200, 160, -1.35, SHADE, -6)}${fist(164, 146, skin, 184)}`, [
    [236, 82, 12],
    [130, 96, 10],
    [212, 196, 14],
  ]),
  step(6, `${palm(206, 186, 1.3, SHADE, 84)}${palm(252, 96, 1.05, skin, 180)}`, [
    [212, 140, 10],
    [300, 150, 13],
    [262, 208, 11],
  ]),
];
