import { looks, person } from './people';
import { backdrop, bubble, lines } from './subjects';

const CELLS = [0, 1, 2, 3].flatMap(row => [0, 1, 2, 3].map(column => [row, column] as const));

/** What courses of other companies are about. */
export const topics = {
  spreadsheets: `${backdrop('#dcefe2', '#f0f9f2')}<rect x="112" y="58" width="256" height="168" rx="12" fill="#fff"/><path d="M112 96V70q0-12 12-12h232q12 0 12 12v26z" fill="#15803d"/>${CELLS.map(([row, column]) => `<rect x="${124 + column * 60}" y="${106 + row * 29}" width="52" height="21" rx="3" fill="${row === column ? '#f7c95c' : '#e3ebe6'}"/>`).join('')}`,
  speaking: `${backdrop('#fbe6c8', '#fff4e0')}${person(190, 112, 1.2, looks.mei)}<path d="M120 214h140l-14 56H134z" fill="#9c6b45"/><path d="M232 214 250 166" stroke="#24333f" stroke-width="6" stroke-linecap="round"/><ellipse cx="253" cy="158" rx="10" ry="14" fill="#24333f" transform="rotate(20 253 158)"/>${bubble(286, 46, 132, 72, '#fff', 'left', lines(304, 64, [96, 74, 50], '#f2a65a'))}`,
  projects: `${backdrop('#d8e2f6', '#eef3fc')}<rect x="96" y="52" width="288" height="176" rx="12" fill="#fff"/>${[
    [116, 120, '#5b77c2'],
    [170, 96, '#f2a65a'],
    [214, 130, '#7fb98f'],
    [296, 66, '#e4573d'],
  ]
    .map(
      ([x, width, color], at) =>
        `<rect x="${x}" y="${76 + at * 36}" width="${width}" height="22" rx="11" fill="${color}"/>`,
    )
    .join('')}`,
  statistics: `${backdrop('#e7e0f4', '#f5f2fb')}${[58, 92, 76, 128, 150].map((height, at) => `<rect x="${120 + at * 50}" y="${222 - height}" width="34" height="${height}" rx="5" fill="${at === 4 ? '#7a2e8e' : '#b9a3da'}"/>`).join('')}<path d="M104 224H380" stroke="#8794a0" stroke-width="6" stroke-linecap="round"/><path d="M136 142 188 108 238 122 288 72 338 50" fill="none" stroke="#f2a14b" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,
  photography: `${backdrop('#cfe3ea', '#e6f1f4')}<path d="M196 84 212 60h56l16 24z" fill="#24333f"/><rect x="120" y="82" width="240" height="142" rx="18" fill="#33475a"/><path d="M120 112h240v20H120z" fill="#24333f"/><circle cx="240" cy="154" r="54" fill="#dfe7ec"/><circle cx="240" cy="154" r="40" fill="#1e6f8f"/><circle cx="226" cy="140" r="11" fill="#fff" opacity=".7"/><circle cx="330" cy="100" r="7" fill="#f7c95c"/>`,
  bookkeeping: `${backdrop('#fdebc4', '#fff7e3')}<rect x="112" y="50" width="150" height="180" rx="10" fill="#fff"/>${lines(130, 74, [112, 90, 112, 70, 104], '#d8c690', 26)}${[0, 1, 2, 3, 4].map(at => `<ellipse cx="326" cy="${216 - at * 18}" rx="46" ry="15" fill="${at % 2 ? '#f7c95c' : '#e8ae3a'}"/>`).join('')}`,
  writing: `${backdrop('#f9d9d0', '#fdeeea')}<rect x="128" y="46" width="176" height="190" rx="10" fill="#fff"/>${lines(148, 72, [136, 118, 132, 92, 124, 60], '#dfc4bb', 24)}<g transform="rotate(38 320 150)"><rect x="308" y="52" width="24" height="130" rx="4" fill="#e4573d"/><path d="M308 182h24l-12 30z" fill="#f6d3b8"/><path d="M315 200h10l-5 12z" fill="#24333f"/></g>`,
} as const;

export type Topic = keyof typeof topics;
