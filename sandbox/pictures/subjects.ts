import { arm, looks, person } from './people';

const { ada, instructor: ines, tom, mei, judith, patient } = looks;

export const backdrop = (color: string, light: string) =>
  `<path d="M0 0H480V270H0Z" fill="${color}"/><path d="M52 270C10 190 70 60 180 46 300 28 452 70 440 180 436 226 420 250 400 270Z" fill="${light}"/>`;
/** A room with a window and a floor. */
const room = (wall: string, floor: string, sky = '#d9eefa') =>
  `<path d="M0 0H480V270H0Z" fill="${wall}"/><path d="M0 214H480V270H0Z" fill="${floor}"/>
<rect x="330" y="34" width="112" height="96" rx="6" fill="#fff"/><rect x="338" y="42" width="45" height="80" fill="${sky}"/><rect x="389" y="42" width="45" height="80" fill="${sky}"/>`;
export const bubble = (
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  tail: 'left' | 'right',
  inside = '',
) => {
  const at = tail === 'left' ? x + 22 : x + width - 22;
  return `<path d="M${at - 10} ${y + height - 4}h20l${tail === 'left' ? -18 : 18} 22z" fill="${color}"/><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="16" fill="${color}"/>${inside}`;
};
/** Lines of a text that nobody needs to read. */
export const lines = (x: number, y: number, widths: number[], color: string, step = 14) =>
  widths
    .map(
      (width, at) =>
        `<rect x="${x}" y="${y + at * step}" width="${width}" height="6" rx="3" fill="${color}"/>`,
    )
    .join('');
const cross = (x: number, y: number, size: number, color: string) =>
  `<path d="M${x - size / 6} ${y - size / 2}h${size / 3}v${size / 3}h${size / 3}v${size / 3}h${-size / 3}v${size / 3}h${-size / 3}v${-size / 3}h${-size / 3}v${-size / 3}h${size / 3}z" fill="${color}"/>`;
const heart = (x: number, y: number, scale: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M0 34C-46 4-36-30-16-30-6-30 0-22 0-16 0-22 6-30 16-30 36-30 46 4 0 34Z" fill="${color}"/>`;
const pill = (x: number, y: number, turn: number, color: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-26" y="-11" width="52" height="22" rx="11" fill="#fff"/><path d="M0-11H15a11 11 0 0 1 0 22H0Z" fill="${color}"/></g>`;
const bed = (x: number, y: number, blanket: string) =>
  `<g transform="translate(${x} ${y})"><path d="M-8-40v104M232-8v72" stroke="#7b8b97" stroke-width="8" stroke-linecap="round"/><rect x="-6" y="20" width="238" height="16" rx="6" fill="#9fb0bb"/><rect x="0" y="2" width="230" height="22" rx="10" fill="#fff"/><path d="M70 22V4Q84-24 122-22H214Q230-22 230-4V22Z" fill="${blanket}"/><circle cx="14" cy="70" r="8" fill="#4b5a66"/><circle cx="214" cy="70" r="8" fill="#4b5a66"/></g>`;
/** A patient in the bed. */
const asleep = (x: number, y: number) =>
  `<rect x="${x + 6}" y="${y - 20}" width="66" height="24" rx="12" fill="#e9f1f6"/><ellipse cx="${x + 42}" cy="${y - 26}" rx="21" ry="19" fill="${patient.skin}"/><path d="M${x + 21} ${y - 28}C${x + 22} ${y - 54} ${x + 60} ${y - 52} ${x + 60} ${y - 36} ${x + 46} ${y - 42} ${x + 30} ${y - 40} ${x + 21} ${y - 28}Z" fill="${patient.hair}"/>`;
/** A hand that is held up, seen from its inner side. */
export const palm = (x: number, y: number, scale: number, skin: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale} ${Math.abs(scale)})" fill="none" stroke="${skin}" stroke-linecap="round" stroke-linejoin="round"><path d="M-21 4V-46M-7 0V-60M7 0V-56M21 6V-40" stroke-width="13"/><path d="M22 34 44 4" stroke-width="14"/><path d="M-27 0Q0-8 27 0V30Q24 56 16 62V96H-16V62Q-27 52-27 30Z" fill="${skin}" stroke="none"/></g>`;
export const drop = (x: number, y: number, size: number, color: string) =>
  `<path d="M${x} ${y - size}C${x + size} ${y + size * 0.2} ${x + size * 0.7} ${y + size} ${x} ${y + size}S${x - size} ${y + size * 0.2} ${x} ${y - size}Z" fill="${color}"/>`;
const beat = (x: number, y: number, color: string, width = 6) =>
  `<path transform="translate(${x} ${y})" d="M0 0H46L58-12 70 0H88L102-52 122 40 136 0H156L168-10 182 0H224" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const hospital = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M0 60H70V0H170V60H240V180H0Z" fill="#fff"/><path d="M70 0H170V12H70ZM0 60H70V70H0ZM170 60H240V70H170Z" fill="#15803d"/>${cross(120, 36, 30, '#e4573d')}
${[14, 40, 184, 210].flatMap(left => [84, 112, 140].map(top => `<rect x="${left}" y="${top}" width="16" height="18" rx="2" fill="#9fd0e6"/>`)).join('')}${[84, 112, 140].map(left => `<rect x="${left}" y="72" width="18" height="20" rx="2" fill="#9fd0e6"/>`).join('')}<path d="M96 180V124Q96 112 108 112H132Q144 112 144 124V180Z" fill="#14532d"/><path d="M119 116h2v64h-2z" fill="#fff"/></g>`;

/** What can be drawn for a course or whatever else colleagues look for. */
export const subjects = {
  welcome: `${backdrop('#cfe9f5', '#e9f6ee')}${hospital(120, 62, 1.05)}<path d="M0 246Q240 226 480 246V270H0Z" fill="#8cc7a1"/>${person(92, 158, 0.8, ada)}${person(398, 160, 0.8, tom)}`,
  greeting: `<path d="M0 0H480V270H0Z" fill="#e4f3e8"/><path d="M290 270C282 190 320 92 400 78 440 72 470 80 480 86V270Z" fill="#c6e6d0"/>${person(448, 128, 0.7, judith)}${person(364, 132, 0.7, tom)}${person(406, 148, 0.82, ada)}`,
  hands: `${backdrop('#d5eef3', '#eefafb')}${palm(176, 150, 1.1, ada.skin, 14)}${palm(304, 150, -1.1, ada.skin, -14)}${drop(240, 62, 18, '#4aa8cf')}${drop(206, 40, 10, '#7cc4e0')}${drop(278, 44, 11, '#7cc4e0')}${[
    [132, 92, 13],
    [352, 96, 16],
    [240, 128, 12],
    [108, 140, 8],
    [380, 142, 9],
  ]
    .map(
      ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" stroke="#a9dbea" stroke-width="3"/>`,
    )
    .join('')}`,
  night: `${room('#26345c', '#1b2648', '#0f1a38')}<circle cx="410" cy="68" r="17" fill="#ffe9a8"/><circle cx="418" cy="63" r="15" fill="#0f1a38"/><circle cx="356" cy="62" r="2" fill="#fff"/><circle cx="368" cy="92" r="2" fill="#fff"/><circle cx="398" cy="104" r="1.6" fill="#fff"/><path d="M40 0V52" stroke="#5a6a98" stroke-width="4"/><path d="M14 74Q40 34 66 74Z" fill="#f7c95c"/><path d="M14 74H66L150 270H-60Z" fill="#f7c95c" opacity=".13"/>${person(196, 122, 1.2, ada)}${arm('M150 236Q176 268 214 236', [224, 228], ada, 26)}<path d="M216 196h34v32q0 10-10 10h-14q-10 0-10-10z" fill="#fff"/><path d="M250 204q14 0 12 12t-14 10" fill="none" stroke="#fff" stroke-width="5"/><path d="M226 188q-6-8 0-16M240 188q-6-8 0-16" fill="none" stroke="#c9d3ee" stroke-width="3" stroke-linecap="round"/>`,
  team: `${backdrop('#fbe6c8', '#fff4e0')}${person(108, 134, 0.95, tom)}${person(372, 134, 0.95, mei)}${person(240, 122, 1.2, ada)}${bubble(268, 18, 116, 46, '#fff', 'left', lines(284, 32, [82, 56], '#f2a65a'))}`,
  heartbeat: `${backdrop('#cfe3ea', '#e6f1f4')}<rect x="92" y="44" width="296" height="176" rx="16" fill="#24333f"/><rect x="106" y="58" width="268" height="134" rx="6" fill="#0e2a2b"/>${beat(128, 134, '#5fe3a1')}${heart(348, 80, 0.4, '#f2705a')}<circle cx="366" cy="206" r="5" fill="#5fe3a1"/><rect x="214" y="220" width="52" height="20" fill="#4b5a66"/><rect x="170" y="238" width="140" height="10" rx="5" fill="#4b5a66"/>`,
  infusion: `${backdrop('#e7dcf3', '#f5effb')}<path d="M180 26V262M146 34H214" stroke="#8794a0" stroke-width="7" stroke-linecap="round"/><path d="M128 46h52v76q0 14-14 14h-24q-14 0-14-14z" fill="#fff"/><path d="M128 86h52v36q0 14-14 14h-24q-14 0-14-14z" fill="#a66bc9"/><path d="M154 136v30q0 46 60 46h44" fill="none" stroke="#a66bc9" stroke-width="4"/>${person(330, 112, 1.15, { ...mei, top: '#e8f4ee', wears: 'mask' })}${arm('M286 226Q270 232 262 214', [258, 204], { ...mei, skin: '#8b5fbf', top: '#e8f4ee' }, 24)}`,
  firstAid: `${backdrop('#fbdcd3', '#fff0eb')}<rect x="128" y="92" width="224" height="140" rx="18" fill="#e4573d"/><path d="M204 92V72q0-12 12-12h48q12 0 12 12v20" fill="none" stroke="#b53c26" stroke-width="10"/><path d="M128 150H352V160H128Z" fill="#c9432b"/><circle cx="240" cy="156" r="42" fill="#fff"/>${cross(240, 156, 50, '#e4573d')}<g transform="translate(384 214) rotate(-20)"><rect x="-44" y="-14" width="88" height="28" rx="14" fill="#f0c39a"/><rect x="-15" y="-14" width="30" height="28" fill="#f8dcc0"/></g><circle cx="88" cy="206" r="28" fill="#fff"/><circle cx="88" cy="206" r="11" fill="#f3d9d0"/><path d="M88 234h44" stroke="#fff" stroke-width="9"/>`,
  lifting: `${room('#dcefe6', '#b9d9c8')}${bed(112, 160, '#5aa7c7')}${asleep(118, 168)}${person(248, 86, 0.85, tom)}${arm('M216 150Q196 166 184 152', [178, 146], tom, 20)}${person(72, 96, 0.85, ada)}${arm('M104 160Q128 176 146 164', [152, 160], ada, 20)}`,
  talk: `${backdrop('#e3ecd9', '#f3f7ec')}${person(138, 140, 1.15, ada)}${person(344, 144, 1.1, { ...judith, top: '#d98b5f' })}${bubble(184, 26, 84, 50, '#15803d', 'left', heart(226, 50, 0.5, '#fff'))}${bubble(244, 82, 56, 34, '#fff', 'right', '<circle cx="260" cy="99" r="4" fill="#d98b5f"/><circle cx="272" cy="99" r="4" fill="#d98b5f"/><circle cx="284" cy="99" r="4" fill="#d98b5f"/>')}`,
  ultrasound: `${backdrop('#cfdbe9', '#e4ecf5')}<rect x="70" y="36" width="240" height="178" rx="14" fill="#24333f"/><path d="M190 56 278 180Q190 226 102 180Z" fill="#101a24"/><path d="M190 56 262 160Q190 198 118 160Z" fill="#5f7385"/><ellipse cx="196" cy="146" rx="38" ry="22" fill="#101a24"/><ellipse cx="190" cy="148" rx="16" ry="10" fill="#c7d3dd"/><path d="M366 210q50-26 44-96" fill="none" stroke="#4b5a66" stroke-width="8"/><path d="M342 170l48 30-18 32q-6 10-16 4l-30-20q-8-6-2-14z" fill="#fff"/><path d="M322 208l34 24" stroke="#5aa7c7" stroke-width="12" stroke-linecap="round"/>`,
  radiation: `${backdrop('#f7e7b0', '#fdf6da')}<g transform="translate(240 138)"><circle r="92" fill="#f7c11e"/><circle r="16" fill="#24333f"/>${[0, 120, 240].map(turn => `<path transform="rotate(${turn})" d="M-14-25 -38-66A76 76 0 0 1 38-66L14-25A28 28 0 0 0-14-25Z" fill="#24333f"/>`).join('')}</g>`,
  exit: `${backdrop('#d4eedd', '#ecf8f0')}<rect x="146" y="40" width="188" height="230" rx="6" fill="#15803d"/><rect x="162" y="56" width="156" height="214" fill="#fff8dd"/><path d="M162 56 234 80V270H162Z" fill="#0f6430"/><circle cx="222" cy="176" r="6" fill="#f7c95c"/><g fill="none" stroke="#14532d" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"><path d="M282 124 270 176 296 200 290 238M270 176 246 206 222 208M282 132 304 152 326 142M280 132 254 138 246 160"/></g><circle cx="292" cy="98" r="15" fill="#14532d"/><path d="M356 120h50m-18-18 18 18-18 18" fill="none" stroke="#15803d" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`,
  bonjour: `${backdrop('#d8e2f6', '#eef3fc')}${person(156, 136, 1.25, ines)}${bubble(236, 44, 164, 66, '#fff', 'left', '<text x="318" y="86" font-family="Open Sans, Segoe UI, sans-serif" font-weight="700" font-size="30" text-anchor="middle" fill="#1e3a8a">Bonjour</text>')}${palm(278, 208, 0.62, ines.skin, 12)}`,
  records: `${backdrop('#dfe3f3', '#f1f3fb')}<path d="M120 70q0-12 12-12h70l16 18h130q12 0 12 12v130q0 12-12 12H132q-12 0-12-12z" fill="#5b77c2"/><rect x="140" y="62" width="196" height="120" rx="6" fill="#fff"/>${lines(160, 82, [120, 150, 96], '#c5cfe8', 18)}<path d="M120 118H360V218q0 12-12 12H132q-12 0-12-12Z" fill="#7f98d8"/><path d="M216 168v-14a24 24 0 0 1 48 0v14" fill="none" stroke="#fff" stroke-width="9"/><rect x="204" y="164" width="72" height="50" rx="9" fill="#fff"/><circle cx="240" cy="186" r="7" fill="#5b77c2"/><path d="M237 188h6v13h-6z" fill="#5b77c2"/>`,
  coffee: `${backdrop('#eedccb', '#faf0e6')}<path d="M150 110h160v76q0 44-44 44h-72q-44 0-44-44z" fill="#fff"/><path d="M310 126q44-4 40 32t-48 32" fill="none" stroke="#fff" stroke-width="14"/><ellipse cx="230" cy="110" rx="80" ry="14" fill="#8a5534"/><path d="M198 84q-14-16 0-32t0-32M232 84q-14-16 0-32t0-32M266 84q-14-16 0-32t0-32" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/><ellipse cx="230" cy="240" rx="120" ry="9" fill="#dcc3ac"/>`,
  transport: `${room('#e4ecf2', '#c4d3de')}<path d="M24 92h70M12 122h60M32 152h52" stroke="#a9bdcb" stroke-width="7" stroke-linecap="round"/>${person(370, 96, 0.95, tom)}${bed(108, 162, '#7fb98f')}${asleep(114, 170)}${arm('M338 170Q330 178 342 160', [340, 156], tom, 20)}`,
  medicines: `${backdrop('#dcefe2', '#f0f9f2')}<path d="M110 88h92v126q0 12-12 12h-68q-12 0-12-12z" fill="#f2a14b"/><rect x="102" y="64" width="108" height="28" rx="7" fill="#fff"/><rect x="110" y="120" width="92" height="62" fill="#fff"/>${cross(156, 151, 34, '#15803d')}<g transform="rotate(8 320 150)"><rect x="240" y="80" width="150" height="100" rx="12" fill="#c7d6df"/>${[0, 1, 2].flatMap(column => [0, 1].map(row => `<circle cx="${270 + column * 45}" cy="${107 + row * 46}" r="15" fill="${column + row === 3 ? '#9fb4c1' : '#fff'}"/>`)).join('')}</g>${pill(270, 222, -14, '#e4573d')}${pill(350, 226, 18, '#5aa7c7')}`,
  smiles: `${backdrop('#fdebc4', '#fff7e3')}${[
    [128, '#f2a65a', 'M-22 20Q0 4 22 20'],
    [240, '#f7c95c', 'M-22 14H22'],
    [352, '#7cc48f', 'M-24 8Q0 36 24 8'],
  ]
    .map(
      ([x, color, mouth]) =>
        `<g transform="translate(${x} 136)"><circle r="48" fill="${color}"/><circle cx="-16" cy="-10" r="5" fill="#3a2a22"/><circle cx="16" cy="-10" r="5" fill="#3a2a22"/><path d="${mouth}" fill="none" stroke="#3a2a22" stroke-width="6" stroke-linecap="round"/></g>`,
    )
    .join(
      '',
    )}<path d="M326 212l18 18 36-38" fill="none" stroke="#15803d" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>`,
  conversation: `${room('#f3e3da', '#dcc0b0')}${person(150, 122, 1.1, { ...ines, isSerious: true })}${person(322, 126, 1.05, { ...patient, top: '#5b77c2', isSerious: true })}${bubble(190, 22, 78, 46, '#e4573d', 'left', '<path d="M229 32v16M229 56v1" stroke="#fff" stroke-width="6" stroke-linecap="round"/>')}`,
  wound: `${backdrop('#f6dccb', '#fdf1e8')}<path d="M-10 196Q120 150 270 146L356 150" fill="none" stroke="${patient.skin}" stroke-width="66" stroke-linecap="round"/><path d="M346 131 412 124M350 147 424 147M348 163 416 170M340 177 396 191" stroke="${patient.skin}" stroke-width="20" stroke-linecap="round"/><path d="M312 132Q346 118 366 96" fill="none" stroke="${patient.skin}" stroke-width="18" stroke-linecap="round"/><path d="M158 130 238 112 248 180 168 196Z" fill="#fff"/><path d="M172 136 184 190M190 132 202 186M208 128 220 182M226 122 236 178" stroke="#dfe7ec" stroke-width="3"/><path d="M300 40h60v44h-60z" fill="#fff"/>${cross(330, 62, 26, '#e4573d')}`,
  signs: `${backdrop('#e3dcf5', '#f4f1fc')}${person(240, 112, 1.2, { ...tom, top: '#4b3f8f', wears: undefined })}${palm(122, 150, 0.95, tom.skin, -8)}${palm(362, 150, -0.95, tom.skin, 8)}<path d="M66 96q-12 26 0 52M416 96q12 26 0 52" fill="none" stroke="#a99be0" stroke-width="6" stroke-linecap="round"/>`,
  posture: `${backdrop('#d6ecec', '#effafa')}<ellipse cx="240" cy="240" rx="146" ry="12" fill="#8fc7c4"/><svg width="480" height="214">${person(240, 82, 0.82, { ...ada, top: '#f2705a', wears: undefined })}</svg><g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M214 206 152 224 250 232M266 206 328 224 230 232" stroke="#24333f" stroke-width="24"/><path d="M200 138 172 176 160 206M280 138 308 176 320 206" stroke="${ada.skin}" stroke-width="15"/></g>`,
  resuscitation: `${backdrop('#f9d5d1', '#fdeceb')}${heart(240, 140, 2.5, '#e4573d')}${beat(128, 138, '#fff', 8)}`,
  pharmacist: `${backdrop('#e7e0f4', '#f5f2fb')}<path d="M24 66H186M24 132H186" stroke="#c3b4e2" stroke-width="8"/>${[
    [34, '#f2a14b', 40],
    [66, '#5aa7c7', 30],
    [96, '#7fb98f', 44],
    [134, '#e4573d', 34],
    [160, '#fff', 26],
  ]
    .map(
      ([x, color, height]) =>
        `<rect x="${x}" y="${62 - Number(height)}" width="20" height="${height}" rx="4" fill="${color}"/>`,
    )
    .join('')}${[
    [38, '#fff', 34],
    [72, '#a66bc9', 44],
    [108, '#f7c95c', 30],
    [142, '#5aa7c7', 40],
  ]
    .map(
      ([x, color, height]) =>
        `<rect x="${x}" y="${128 - Number(height)}" width="24" height="${height}" rx="4" fill="${color}"/>`,
    )
    .join(
      '',
    )}${person(334, 126, 1.2, mei)}${bubble(212, 34, 70, 60, '#7a2e8e', 'right', '<text x="247" y="80" font-family="Open Sans, Segoe UI, sans-serif" font-weight="700" font-size="42" text-anchor="middle" fill="#fff">?</text>')}`,
  research: `${backdrop('#cfe6ee', '#e9f5f9')}<g transform="translate(240 140)"><path d="M-66 96H74" stroke="#24333f" stroke-width="18" stroke-linecap="round"/><path d="M30 88C84 58 74-22 12-34" fill="none" stroke="#1e6f8f" stroke-width="18"/><path d="M-52 46H30" stroke="#24333f" stroke-width="11" stroke-linecap="round"/><g transform="rotate(-24)"><rect x="-24" y="-92" width="40" height="92" rx="8" fill="#fff"/><rect x="-17" y="-112" width="26" height="24" rx="5" fill="#24333f"/><rect x="-14" y="0" width="20" height="24" rx="4" fill="#1e6f8f"/></g></g><path d="M340 216V138h30v78q0 10-15 10t-15-10z" fill="#fff"/><path d="M340 176h30v40q0 10-15 10t-15-10z" fill="#f2a14b"/><path d="M384 216V150h30v66q0 10-15 10t-15-10z" fill="#fff"/><path d="M384 190h30v26q0 10-15 10t-15-10z" fill="#7fb98f"/>`,
  board: `${room('#efe7da', '#d9cbb4')}${person(120, 112, 0.85, judith)}${person(240, 102, 0.9, tom)}${person(360, 112, 0.85, ines)}<path d="M30 214Q240 176 450 214V270H30Z" fill="#9c6b45"/><path d="M30 214Q240 176 450 214" fill="none" stroke="#b98457" stroke-width="8"/><rect x="212" y="206" width="56" height="34" rx="3" fill="#fff" transform="rotate(-4 240 222)"/>`,
  winter: `<path d="M0 0H480V270H0Z" fill="#bcd3e8"/><path d="M0 210Q150 170 300 204T480 190V270H0Z" fill="#fff"/>${hospital(262, 76, 0.68)}${person(138, 132, 1.15, { ...ines, top: '#1e3a5f', wears: 'scarf' })}<path d="M108 112C104 74 172 74 168 112Z" fill="#e4573d"/><rect x="104" y="106" width="68" height="13" rx="6" fill="#fff"/><circle cx="138" cy="78" r="9" fill="#fff"/>${[
    [40, 40, 6],
    [96, 26, 4],
    [210, 50, 6],
    [260, 30, 5],
    [330, 44, 6],
    [400, 24, 4],
    [446, 70, 6],
    [30, 120, 5],
    [226, 130, 5],
    [448, 150, 4],
  ]
    .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff"/>`)
    .join('')}`,
  briefing: `${room('#fdeccb', '#ecd09c', '#ffd99a')}<circle cx="386" cy="104" r="22" fill="#f2a14b"/><path d="M338 104h96v18h-96z" fill="#b7d7a8"/><rect x="34" y="30" width="152" height="108" rx="6" fill="#fff"/>${lines(50, 50, [110, 84, 118, 60], '#c9b48a', 19)}<circle cx="168" cy="53" r="5" fill="#7fb98f"/><circle cx="168" cy="91" r="5" fill="#e4573d"/>${person(118, 168, 0.85, tom)}${person(258, 136, 1.05, ada)}${person(372, 172, 0.8, mei)}`,
  theatre: `<path d="M0 0H480V270H0Z" fill="#1d4a4d"/><path d="M240 40 60 270H420Z" fill="#e9fbf4" opacity=".2"/><path d="M240 0V22" stroke="#a9c4c4" stroke-width="9"/><path d="M168 50Q240-8 312 50Z" fill="#dfeeee"/>${[196, 225, 255, 284].map(x => `<circle cx="${x}" cy="47" r="10" fill="#fff6cf"/>`).join('')}${[
    [116, 132, mei],
    [364, 132, tom],
    [240, 122, ines],
  ]
    .map(
      ([x, y, look]) =>
        `${person(Number(x), Number(y), 1, { ...(look as typeof ines), isLong: false, top: '#5fb5a5', hair: '#8fd6c7', wears: 'mask' })}`,
    )
    .join('')}<path d="M40 232Q240 206 440 232V270H40Z" fill="#8fd6c7"/>`,
  floors: `${backdrop('#d5e7f3', '#ecf5fa')}<path d="M110 66 240 26 370 66V246H110Z" fill="#fff"/>${[
    ['#f7d9c4', 70],
    ['#cfe8d6', 114],
    ['#d8def5', 158],
    ['#fbe9bd', 202],
  ]
    .map(([color, y]) => `<rect x="122" y="${y}" width="236" height="38" fill="${color}"/>`)
    .join(
      '',
    )}<path d="M228 70h28v170h-28z" fill="#8aa2b2"/><rect x="232" y="120" width="20" height="30" fill="#fff"/>${heart(170, 88, 0.38, '#e4573d')}${cross(312, 90, 22, '#e4573d')}<rect x="140" y="136" width="56" height="9" rx="3" fill="#5aa7c7"/><circle cx="312" cy="134" r="9" fill="#15803d"/><path d="M150 168h34v22h-34z" fill="#7f98d8"/><path d="M296 190q16-28 32 0z" fill="#7f98d8"/><path d="M146 234v-18h44v18M300 234q0-18 12-18t12 18z" fill="#f2a14b"/>`,
  patient: `${room('#e2eef6', '#c3d8e6')}${bed(48, 178, '#7fb98f')}${asleep(54, 186)}${person(332, 122, 1.1, ada)}${arm('M292 214Q250 216 222 176', [214, 166], ada, 24)}`,
  path: `<path d="M0 0H480V270H0Z" fill="#cfe9f5"/><circle cx="146" cy="58" r="24" fill="#ffe59a"/><path d="M0 150Q120 92 250 130T480 108V270H0Z" fill="#a5d6b4"/><path d="M0 200Q160 150 300 190T480 172V270H0Z" fill="#6dbb87"/><path d="M120 270C150 230 330 232 296 190 274 162 196 168 216 140 226 126 262 124 276 118" fill="none" stroke="#fff3d6" stroke-width="20" stroke-linecap="round"/>${[
    [150, 242, '#e4573d'],
    [304, 200, '#f7c95c'],
    [212, 146, '#5b77c2'],
  ]
    .map(
      ([x, y, color]) =>
        `<path d="M${x} ${y}v-56" stroke="#fff" stroke-width="5" stroke-linecap="round"/><path d="M${x} ${Number(y) - 56}h34l-9 11 9 11h-34z" fill="${color}"/>`,
    )
    .join('')}`,
  mentor: `${backdrop('#dff0d8', '#f2faee')}${person(140, 116, 1.2, judith)}${person(336, 142, 1.05, ada)}<path d="M214 214h56l-8 42h-40z" fill="#d98b5f"/><path d="M242 214V150M242 190Q212 186 208 158 238 158 242 184M242 172Q272 168 276 138 246 140 242 166" fill="#4f9d5d" stroke="#4f9d5d" stroke-width="5"/>`,
  intensive: `${room('#d3e4ea', '#afc9d3')}<rect x="214" y="30" width="104" height="70" rx="8" fill="#24333f"/><g transform="translate(222 66) scale(.4)">${beat(0, 0, '#5fe3a1', 10)}</g>${bed(60, 176, '#5aa7c7')}${asleep(66, 184)}${person(380, 124, 1.05, { ...tom, wears: 'mask' })}`,
  nightTeam: `<path d="M0 0H480V270H0Z" fill="#1b2648"/><circle cx="232" cy="54" r="24" fill="#ffe9a8"/><circle cx="244" cy="47" r="21" fill="#1b2648"/>${[
    [140, 40],
    [180, 84],
    [300, 30],
    [420, 60],
    [360, 90],
    [30, 120],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.4" fill="#fff"/>`)
    .join('')}<path d="M0 160H60V120H130V170H200V100H290V150H350V124H430V166H480V270H0Z" fill="#2f3f72"/>${[
    [74, 136],
    [100, 136],
    [214, 116],
    [240, 116],
    [266, 140],
    [366, 140],
    [400, 140],
  ]
    .map(([x, y]) => `<rect x="${x}" y="${y}" width="12" height="14" fill="#f7c95c"/>`)
    .join('')}${person(166, 152, 1, mei)}${person(300, 148, 1.05, tom)}`,
  interests: `${backdrop('#dcefe2', '#f0f9f2')}${[
    [44, '#f9d5d1', heart(104, 112, 0.8, '#e4573d')],
    [180, '#d8def5', bubble(206, 86, 68, 44, '#5b77c2', 'left')],
    [316, '#fbe9bd', cross(376, 108, 46, '#15803d')],
  ]
    .map(
      ([x, color, sign]) =>
        `<rect x="${x}" y="56" width="120" height="160" rx="12" fill="#fff"/><path d="M${x} 160V68q0-12 12-12h96q12 0 12 12v92z" fill="${color}"/>${sign}${lines(Number(x) + 16, 176, [88, 56], '#c5cfd6')}`,
    )
    .join('')}`,
  coach: `${backdrop('#cfe9f5', '#e9f5f9')}${person(336, 140, 1.15, ada)}<path transform="translate(62 70) scale(7.4)" fill="#15803d" d="M12 2A2 2 0 0 1 14 4C14 4.7 13.6 5.4 13 5.7V7H14A7 7 0 0 1 21 14H22A1 1 0 0 1 23 15V18A1 1 0 0 1 22 19H21V20A2 2 0 0 1 19 22H5A2 2 0 0 1 3 20V19H2A1 1 0 0 1 1 18V15A1 1 0 0 1 2 14H3A7 7 0 0 1 10 7H11V5.7C10.4 5.4 10 4.7 10 4A2 2 0 0 1 12 2Z"/><circle cx="117" cy="185" r="18" fill="#fff"/><circle cx="184" cy="185" r="18" fill="#fff"/>${bubble(196, 34, 104, 50, '#fff', 'left', lines(214, 50, [68, 44], '#7cc48f'))}`,
  clock: `<path d="M0 0H480V270H0Z" fill="#26345c"/><path d="M52 270C10 190 70 60 180 46 300 28 452 70 440 180 436 226 420 250 400 270Z" fill="#33457a"/><circle cx="222" cy="146" r="84" fill="#fff"/><circle cx="222" cy="146" r="84" fill="none" stroke="#f7c95c" stroke-width="12"/>${[0, 90, 180, 270].map(turn => `<path transform="rotate(${turn} 222 146)" d="M222 80v12" stroke="#8aa2b2" stroke-width="6" stroke-linecap="round"/>`).join('')}<path d="M222 98V146L254 164" fill="none" stroke="#24333f" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/><circle cx="350" cy="108" r="26" fill="#ffe9a8"/><circle cx="363" cy="100" r="23" fill="#33457a"/><circle cx="336" cy="196" r="3" fill="#fff"/><circle cx="108" cy="92" r="3" fill="#fff"/><circle cx="392" cy="166" r="2.4" fill="#fff"/>`,
  sling: `${backdrop('#dbe9f7', '#f0f6fc')}${person(240, 104, 1.3, { ...patient, top: '#5b77c2' })}${arm('M176 224 290 214', [312, 208], { ...patient, top: '#4a66b0' }, 30)}<path d="M222 158 166 208Q156 250 196 250L284 236Q300 232 296 212L262 158 248 162 276 200 198 206 236 164Z" fill="#fff"/><path d="M198 206 276 200" stroke="#d5e2ee" stroke-width="3"/>`,
  garden: `<path d="M0 0H480V270H0Z" fill="#d3ecf7"/><path d="M0 180H480V270H0Z" fill="#9ed0a4"/>${hospital(24, 62, 0.76)}<path d="M352 214V132" stroke="#8a5a3a" stroke-width="14"/><circle cx="352" cy="100" r="52" fill="#5aa868"/><circle cx="392" cy="124" r="32" fill="#6dbb78"/><circle cx="316" cy="122" r="30" fill="#6dbb78"/>${[
    [336, 86],
    [370, 104],
    [352, 130],
    [396, 126],
    [314, 120],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7" fill="#e4573d"/>`)
    .join(
      '',
    )}<path d="M236 212h92M246 212v24M318 212v24M236 192h92" stroke="#b57a45" stroke-width="9" stroke-linecap="round"/><path d="M0 250Q160 220 300 250T480 244V270H0Z" fill="#f3e6c4"/>`,
  calm: `<path d="M0 0H480V270H0Z" fill="#f9d9c0"/><circle cx="240" cy="122" r="58" fill="#f7a072"/><path d="M0 150Q60 134 120 150T240 150 360 150 480 150V270H0Z" fill="#6aa5b5"/><path d="M0 186Q60 170 120 186T240 186 360 186 480 186V270H0Z" fill="#4c8a9c"/><path d="M0 224Q60 208 120 224T240 224 360 224 480 224V270H0Z" fill="#376f82"/>`,
  insulin: `${backdrop('#fdeccb', '#fff8e8')}<g transform="rotate(-18 240 140)"><rect x="92" y="118" width="210" height="44" rx="12" fill="#1e6f8f"/><rect x="150" y="126" width="70" height="28" rx="4" fill="#fff"/>${lines(158, 132, [54, 36], '#5aa7c7', 10)}<rect x="66" y="124" width="32" height="32" rx="6" fill="#f2a14b"/><rect x="302" y="126" width="34" height="28" rx="4" fill="#cfd8de"/><path d="M336 140h52" stroke="#8794a0" stroke-width="4"/></g><ellipse cx="352" cy="206" rx="44" ry="32" fill="#f7d33c"/><path d="M392 200q16 2 14 12-8 8-18 2z" fill="#f7d33c"/>${drop(404, 104, 10, '#5aa7c7')}`,
  list: `${backdrop('#dcefe2', '#f0f9f2')}<rect x="150" y="34" width="180" height="214" rx="12" fill="#fff"/><rect x="204" y="22" width="72" height="26" rx="8" fill="#8794a0"/>${[80, 120, 160, 200].map((y, at) => `<circle cx="180" cy="${y}" r="11" fill="${at === 2 ? '#f2705a' : '#7fb98f'}"/><rect x="204" y="${y - 5}" width="${[96, 74, 88, 60][at]}" height="10" rx="5" fill="#d5dfe4"/>`).join('')}`,
  canteen: `${backdrop('#fbe3d0', '#fff4ea')}<path d="M132 150H348Q340 226 240 226T132 150Z" fill="#fff"/><ellipse cx="240" cy="150" rx="108" ry="20" fill="#e88a4a"/><circle cx="210" cy="148" r="9" fill="#7fb98f"/><circle cx="250" cy="154" r="8" fill="#f7d33c"/><circle cx="284" cy="147" r="8" fill="#7fb98f"/><path d="M200 112q-12-14 0-28t0-28M240 112q-12-14 0-28t0-28M280 112q-12-14 0-28t0-28" fill="none" stroke="#e9c3a6" stroke-width="7" stroke-linecap="round"/><path d="M76 90v150M64 90v34q0 12 12 12t12-12V90M404 240V90q24 20 16 76h-16" fill="none" stroke="#8794a0" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,
  director: `${room('#e6e9f0', '#cdd3df')}<path d="M36 40h14v92H36zM54 54h12v78H54zM70 46h16v86H70z" fill="#7f98d8"/><path d="M26 132h110" stroke="#9aa6b8" stroke-width="8"/>${person(236, 118, 1.35, judith)}`,
  listening: `${backdrop('#d8e9e2', '#eff8f4')}<path d="M190 190q-10-22-30-40-26-28-20-62 8-48 62-52 58-2 66 50 4 30-18 52-14 14-16 36-4 36-34 36-20 0-26-22" fill="none" stroke="#b57a50" stroke-width="17" stroke-linecap="round"/><path d="M178 104q4-32 32-32 26 2 26 28 0 18-18 26" fill="none" stroke="#b57a50" stroke-width="13" stroke-linecap="round"/><path d="M302 80q22 40 0 80M336 58q36 62 0 124M370 38q48 82 0 164" fill="none" stroke="#15803d" stroke-width="10" stroke-linecap="round"/>`,
  burns: `${backdrop('#fbd9c6', '#fff0e7')}<path d="M160 224c-60-46-10-96 6-132 22 20 20 36 18 50 22-26 18-70 2-102 74 28 104 124 48 184z" fill="#f2705a"/><path d="M170 224c-26-28 2-52 14-72 24 26 40 48 20 72z" fill="#f7c95c"/><path d="M300 60h78v20h-78zM330 80h20v26h-20z" fill="#8794a0"/>${drop(340, 134, 14, '#4aa8cf')}${drop(340, 178, 18, '#4aa8cf')}<path d="M296 232q44-22 88 0" fill="none" stroke="#7cc4e0" stroke-width="10" stroke-linecap="round"/>`,
  helicopter: `<path d="M0 0H480V270H0Z" fill="#cfe6f5"/><circle cx="84" cy="60" r="24" fill="#ffe9a8"/>${hospital(250, 118, 0.84)}<path d="M0 258Q240 244 480 258V270H0Z" fill="#8cc7a1"/><path d="M96 84H306" stroke="#24333f" stroke-width="6" stroke-linecap="round"/><path d="M201 84V100" stroke="#24333f" stroke-width="8"/><path d="M150 128 52 112 44 92" fill="none" stroke="#e4573d" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/><path d="M34 84 56 100" stroke="#24333f" stroke-width="5" stroke-linecap="round"/><path d="M140 134Q142 98 200 98 262 98 268 140 270 160 240 160H172Q140 160 140 134Z" fill="#e4573d"/><path d="M214 110Q250 112 256 138H214Z" fill="#dff1fa"/>${cross(178, 130, 26, '#fff')}<path d="M158 182H258M178 160 172 182M236 160 242 182" stroke="#24333f" stroke-width="6" stroke-linecap="round"/>`,
} as const;

export type Subject = keyof typeof subjects;
