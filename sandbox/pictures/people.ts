/** How somebody looks. */
type Look = {
  skin: string;
  hair: string;
  top: string;
  isLong?: boolean;
  isSerious?: boolean;
  wears?: 'mask' | 'scarf' | 'stethoscope';
};

/** By username, as far as they have one. */
export const looks = {
  ada: { skin: '#b57a50', hair: '#3b2a22', top: '#15803d', isLong: true, wears: 'stethoscope' },
  instructor: { skin: '#f1c7a5', hair: '#c8793a', top: '#1e6f8f', isLong: true },
  tom: { skin: '#7d4e32', hair: '#2b2320', top: '#2f8f83', wears: 'stethoscope' },
  mei: { skin: '#f3d3b0', hair: '#2b2f3a', top: '#ffffff', isLong: true },
  judith: { skin: '#f6d9c4', hair: '#aeb4bd', top: '#7a3e6d' },
  patient: { skin: '#e8b990', hair: '#8a6f5a', top: '#bcd7ea' },
} satisfies Record<string, Look>;

const worn = {
  mask: '<path d="M-22 4Q0-4 22 4V14Q16 27 0 28T-22 14Z" fill="#dff0f4"/><path d="M-22 6l-4-6M22 6l4-6" stroke="#dff0f4" stroke-width="2"/>',
  scarf:
    '<path d="M-27 30Q0 44 27 30V46Q0 60-27 46Z" fill="#e4573d"/><path d="M10 46h15v38h-15z" fill="#c9432b"/>',
  stethoscope:
    '<path d="M-19 44C-22 74-4 82-4 92M19 44C20 66 16 74 10 80" fill="none" stroke="#24333f" stroke-width="4"/><circle cx="-4" cy="96" r="6" fill="#cfd8de" stroke="#24333f" stroke-width="3"/>',
};

/** Head and shoulders. The head's middle is at the place; at the scale of 1 it is 56 high. */
export function person(
  x: number,
  y: number,
  scale: number,
  { skin, hair, top, isLong, isSerious, wears }: Look,
) {
  const behind = isLong
    ? `<path d="M-31-4C-34-46 34-46 31-4V30Q30 44 16 42H-16Q-30 44-31 30Z" fill="${hair}"/>`
    : '';
  const face =
    wears === 'mask'
      ? ''
      : `<path d="M-7 ${isSerious ? '15Q0 13 7 15' : '13Q0 19 7 13'}" fill="none" stroke="#3a2a22" stroke-width="2.4" stroke-linecap="round"/>`;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${behind}
<path d="M-62 330V96C-62 60-38 48-16 43H16C38 48 62 60 62 96V330Z" fill="${top}"/>
<path d="M-10 20H10V42Q0 60-10 42Z" fill="${skin}"/><path d="M-10 24Q0 36 10 24V32Q0 40-10 32Z" opacity=".14"/>
<path d="M-16 43L0 66 16 43 10 40Q0 52-10 40Z" fill="#fff" opacity=".35"/>
<ellipse rx="24" ry="28" fill="${skin}"/>
<path d="M-26 0C-32-40 32-42 26 0 20-8 14-16 4-18-8-16-20-12-26 0Z" fill="${hair}"/>
<circle cx="-9" cy="2" r="2.4" fill="#3a2a22"/><circle cx="9" cy="2" r="2.4" fill="#3a2a22"/>${face}${wears ? worn[wears] : ''}</g>`;
}

/** An arm that goes through the points, with a hand at its end. */
export const arm = (path: string, [x, y]: [number, number], { skin, top }: Look, width = 22) =>
  `<path d="${path}" fill="none" stroke="${top}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>
<circle cx="${x}" cy="${y}" r="${width * 0.56}" fill="${skin}"/>`;
