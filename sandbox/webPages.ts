import type { Subject } from './pictures/subjects';

type WebPage = { title: string; shows?: Subject; paragraphs: string[] };

/** Pages that the platform leads to, by the last part of their address. */
const webPages: Record<string, WebPage> = {
  Help: {
    title: 'Trouble signing in?',
    paragraphs: [
      'Your username stands on your badge, below your name. The first password came with your contract.',
      'If neither helps, call the service desk: 3812, day and night. They know the question.',
    ],
  },
  webinar: {
    title: 'You are a little early',
    shows: 'coffee',
    paragraphs: ['The session begins as soon as its host is here. There is time for a coffee.'],
  },
  link: {
    title: 'Which tablets may be crushed?',
    shows: 'list',
    paragraphs: [
      '<b>Yes:</b> plain tablets without a coat. Crush them right before you give them, and one drug at a time.',
      '<b>Never:</b> whatever works slowly (look for “retard”, XR or SR), whatever has a coat against the stomach, and all drugs against cancer.',
      '<b>Capsules</b> may often be opened, their pearls never chewed.',
      'Not on the list? Call the pharmacy: 3110. There is nearly always a syrup.',
    ],
  },
  'article-2': {
    title: 'Ten questions that open a conversation',
    shows: 'talk',
    paragraphs: [
      'Most conversations at a bedside begin with “How are you?”, and end with “Fine”. Ask what can’t be answered in one word.',
      '“What was the night like?” “Who is waiting for you at home?” “What should I know about you that is not in your file?”',
      'Then comes the hard part: count to five before you say anything.',
    ],
  },
  'article-4': {
    title: 'The art of the handover',
    shows: 'team',
    paragraphs: [
      'Two minutes for each patient are enough, if they always come in the same order: who, why, what has changed, what comes next.',
      'Let the one who takes over repeat it. What is repeated is remembered, and what was wrong is heard.',
    ],
  },
  'article-7': {
    title: 'Burns: what not to do',
    shows: 'burns',
    paragraphs: [
      'No ice, no butter, no flour, no toothpaste. Lukewarm water for ten minutes, and nothing else.',
      'Leave what sticks to the skin where it is. Take off rings before the hand swells.',
    ],
  },
  'article-8': {
    title: 'Why silence helps patients to talk',
    shows: 'listening',
    paragraphs: [
      'On average, somebody who is ill is interrupted after eleven seconds. Those who are not need no more than a minute and a half.',
      'Sit down. It takes no longer, and it feels twice as long to the one in the bed.',
    ],
  },
  'article-9': {
    title: 'When seconds count: what bystanders can do',
    shows: 'resuscitation',
    paragraphs: [
      'Look whether you are safe, shout for help, and press on the middle of the chest: hard, and twice a second.',
      'You cannot make it worse. Whoever does nothing waits eight minutes for the ambulance, and so does the heart.',
    ],
  },
};

/** The history that colleagues are writing together. */
export const history: WebPage = {
  title: 'Our history, still being written',
  shows: 'welcome',
  paragraphs: [
    '<b>1911</b><br>Twelve beds, two nurses and a cow. The milk was part of the treatment.',
    '<b>1938</b><br>The tower is built. Its lift is the first in town, and is out of order on the second day.',
    '<b>1974</b><br>The emergency room opens at midnight. The first patient is the mayor, who had cut the ribbon and his thumb.',
    '<b>2009</b><br>The last paper file moves to the cellar.',
    '<b>Today</b><br>2,140 people work here. What happened in your years? Write it down below.',
  ],
};

export function findWebPage(name: string) {
  if (name.startsWith('Store of')) {
    return { title: 'Get the app', paragraphs: ['On a phone, the store with this app opens here.'] };
  }
  return webPages[name];
}

export const bodyOf = ({ shows, paragraphs }: Omit<WebPage, 'title'>) =>
  `${shows ? `<p><img src="/files/picture/scene/${shows}.png" alt=""></p>` : ''}${paragraphs.map(words => `<p>${words}</p>`).join('')}`;
