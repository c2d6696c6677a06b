import { handSteps } from './handSteps';
import { type Subject, subjects } from './subjects';

const FACE = "font-family: 'Open Sans', 'Segoe UI', system-ui, sans-serif";
const GREEN = '#14532d';

/** A page with text as it is printed: a heading, and below it what the page says. */
function sheet(document: string, number: number, picture: Subject, heading: string, html: string) {
  const style = `${FACE}; color: #1f2933; font-size: 22px; line-height: 1.45`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1272" viewBox="0 0 600 848">
<rect width="600" height="848" fill="#fff"/><svg width="600" height="200" viewBox="0 30 480 160" preserveAspectRatio="xMidYMid slice">${subjects[picture]}</svg>
<foreignObject x="40" y="222" width="520" height="580"><div xmlns="http://www.w3.org/1999/xhtml" style="${style}">
<div style="font-size: 34px; font-weight: 700; line-height: 1.2; color: ${GREEN}">${heading}</div>${html}</div></foreignObject>
 <text x="40" y="826" font-size="13" fill="#52606d" style="${FACE}">${document}</text><text x="560" y="826" font-size="13" text-anchor="end" fill="#52606d" style="${FACE}">${number}</text></svg>`;
}

/** A picture across the screen with a few words below it. */
const slide = (picture: string, heading: string, words: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="720" viewBox="0 0 480 360"><rect width="480" height="360" fill="#fff"/>${picture}
<rect y="270" width="480" height="90" fill="#fff"/><text x="24" y="308" font-size="22" font-weight="700" fill="${GREEN}" style="${FACE}">${heading}</text><text x="24" y="336" font-size="14.5" fill="#52606d" style="${FACE}">${words}</text></svg>`;

const text = (...paragraphs: string[]) =>
  paragraphs.map(words => `<p style="margin: 14px 0 0">${words}</p>`).join('');
const table = (rows: [string, string][]) =>
  `<table style="width: 100%; margin-top: 16px; border-collapse: collapse">${rows
    .map(
      ([name, value]) =>
        `<tr><td style="padding: 9px 0; border-bottom: 1px solid #d9e2ec">${name}</td><td style="padding: 9px 0; border-bottom: 1px solid #d9e2ec; text-align: right; font-weight: 600">${value}</td></tr>`,
    )
    .join('')}</table>`;

type Page = [picture: Subject, heading: string, content: string];

/** By learning object or asset. */
const printed: Record<string, { title: string; pages: Page[] }> = {
  1013: {
    title: 'The staff handbook',
    pages: [
      [
        'welcome',
        'Good to have you here',
        text(
          'You are one of 2,140 people who keep this house going, day and night. Whatever your task is, somebody gets well a little faster because you do it.',
          'In your first weeks nobody expects you to know where things are. Ask. Everybody here has once stood in front of the wrong lift.',
          'Ines Ferreira looks after all newcomers. You find her in room 12 on Mondays, and at the coffee machine on all other days.',
        ),
      ],
      [
        'nightTeam',
        'Your time',
        text(
          'The early shift begins at 6:30, the late shift at 14:00, the night at 21:30. The last fifteen minutes belong to the handover, and to nothing else.',
          'Shifts are planned six weeks ahead. You may swap them with a colleague until the day before; your ward manager only wants to know.',
          'Breaks are not a gift. Take them, and see to it that the others take theirs.',
        ),
      ],
      [
        'firstAid',
        'When something goes wrong',
        text(
          'Say it at once, and say it aloud. Nobody has ever lost a job here over a mistake that was told.',
          'Whoever is hurt goes to the emergency room first and fills in forms later. For needles there are two hours, so do not finish anything before.',
          'Every Thursday we look at what nearly happened in the week before. There is cake.',
        ),
      ],
    ],
  },
  1016: {
    title: 'All telephone numbers',
    pages: [
      [
        'resuscitation',
        'When it cannot wait',
        table([
          ['Emergency team', '112'],
          ['Fire', '113'],
          ['Security', '114'],
          ['Poison centre', '0 555 0199'],
        ]),
      ],
      [
        'team',
        'On the wards',
        table([
          ['Emergency room', '2100'],
          ['Ward 4, surgery', '2404'],
          ['Ward 5, heart', '2505'],
          ['Ward 7, children', '2707'],
          ['Intensive care', '2900'],
        ]),
      ],
      [
        'floors',
        'Around them',
        table([
          ['Pharmacy', '3110'],
          ['Laundry', '3001'],
          ['Porters', '3020'],
          ['Canteen', '3300'],
          ['Academy', '3812'],
        ]),
      ],
    ],
  },
  'asset-831': {
    title: 'Doses and intervals',
    pages: [
      [
        'medicines',
        'Pain',
        table([
          ['Paracetamol', '1 g, every 6 hours'],
          ['Ibuprofen', '400 mg, every 8 hours'],
          ['Metamizole', '1 g, every 6 hours'],
          ['Morphine', 'as prescribed, watch the breath'],
        ]),
      ],
      [
        'heartbeat',
        'Heart',
        table([
          ['Aspirin', '100 mg, once a day'],
          ['Bisoprolol', 'check the pulse first'],
          ['Ramipril', 'check the pressure first'],
          ['Heparin', 'two pairs of eyes'],
        ]),
      ],
      [
        'pharmacist',
        'In doubt',
        text(
          'Call us: 3110, day and night. There are no silly questions about drugs, only silly silences.',
          'Mei and the pharmacy',
        ),
      ],
    ],
  },
  'asset-837': {
    title: 'Handover on one page',
    pages: [
      [
        'briefing',
        'Who is it?',
        table([
          ['Name and room', ''],
          ['Why here', ''],
          ['Since when', ''],
          ['Allergies', ''],
        ]),
      ],
      [
        'patient',
        'How is it going?',
        table([
          ['Better, the same, worse', ''],
          ['Pain, 0 to 10', ''],
          ['Lines and drains', ''],
          ['Family knows?', ''],
        ]),
      ],
      [
        'list',
        'What comes next?',
        table([
          ['Before midnight', ''],
          ['Before the round', ''],
          ['Call whom, if', ''],
          ['One good thing today', ''],
        ]),
      ],
    ],
  },
};

const shown: Record<string, Page[]> = {
  1014: [
    ['welcome', 'Ground floor', 'The emergency room is on the left, the canteen on the right.'],
    ['pharmacist', 'Ground floor, east', 'The pharmacy. Ring twice at night.'],
    ['canteen', 'Ground floor, west', 'The canteen opens at half past six.'],
    ['radiation', 'First floor', 'X-ray and CT. Knock, and wait for the green light.'],
    ['ultrasound', 'First floor, east', 'Ultrasound, with the best chairs of the house.'],
    ['theatre', 'Second floor', 'Six theatres. The doors open for blue caps only.'],
    ['intensive', 'Second floor, east', 'Intensive care. Speak softly, walk slowly.'],
    ['heartbeat', 'Third floor', 'The heart has a floor of its own.'],
    ['patient', 'Fourth floor', 'Surgery. This is where you may meet Ada.'],
    ['lifting', 'Fifth floor', 'Rehabilitation, and the long corridor for first steps.'],
    ['posture', 'Sixth floor', 'The gym is yours as well, from six to eight.'],
    ['research', 'Seventh floor', 'Research. They like visitors who ask.'],
    ['garden', 'Behind the house', 'The garden ward opens in spring.'],
    ['nightTeam', 'And at night', 'Somebody is always awake here. Soon it will be you.'],
  ],
  1015: [
    ['director', 'Judith Marsh', 'Directs the house, and answers every letter.'],
    ['board', 'The board', 'Decides on beds, buildings and budgets. Meets on Tuesdays.'],
    ['team', 'Your ward', 'Decides on everything else. That is most of it.'],
  ],
  'asset-832': [
    ['garden', 'From the main gate', 'Twelve beds will look out on the apple trees.'],
    ['posture', 'The meadow', 'For first steps, deep breaths and quick breaks.'],
    ['calm', 'The pond', 'Built by the caretakers, with some help from the frogs.'],
  ],
};

const washing: [heading: string, words: string][] = [
  ['Palm to palm', 'Wet your hands, take one portion, and spread it.'],
  ['Palm over the back', 'Left over right, then right over left, fingers spread.'],
  ['Between the fingers', 'Palm to palm again, with the fingers interlaced.'],
  ['The backs of the fingers', 'Hook them into the other palm, and turn.'],
  ['The thumbs', 'Everybody forgets them. Turn each one in the other hand.'],
  ['The fingertips', 'In circles on the palm. That makes thirty seconds.'],
];

/** All pages as drawings, by learning object or asset and number, as in "1013-1". */
export const sheets: Record<string, string> = Object.fromEntries([
  ...Object.entries(printed).flatMap(([id, { title, pages }]) =>
    pages.map((page, at) => [`${id}-${at + 1}`, sheet(title, at + 1, ...page)]),
  ),
  ...Object.entries(shown).flatMap(([id, pages]) =>
    pages.map(([picture, ...words], at) => [`${id}-${at + 1}`, slide(subjects[picture], ...words)]),
  ),
  ...washing.map((words, at) => [`1042-${at + 1}`, slide(handSteps[at] ?? '', ...words)]),
]);
