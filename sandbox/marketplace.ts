import { subject } from './pictures';
import type { Subject } from './pictures/subjects';
import type { Topic } from './pictures/topics';

const SUBJECTS: [name: string, shows: Subject | Topic][] = [
  ['Spreadsheets', 'spreadsheets'],
  ['Public speaking', 'speaking'],
  ['Project management', 'projects'],
  ['Statistics', 'statistics'],
  ['Data protection', 'records'],
  ['Photography', 'photography'],
  ['Bookkeeping', 'bookkeeping'],
  ['French', 'bonjour'],
  ['Mindfulness', 'calm'],
  ['Writing for the web', 'writing'],
  ['Negotiation', 'conversation'],
  ['Time management', 'clock'],
];
const PARTS = ['first steps', 'the basics', 'in practice', 'case studies', 'for experts'];

/** Courses of other companies, which a learner may bring to the platform. */
export const marketplace = SUBJECTS.flatMap(([name, shows], at) =>
  PARTS.map((part, level) => {
    const id = 7001 + at * PARTS.length + level;
    return { id, title: `${name}: ${part}`, image: subject(shows) };
  }),
);
