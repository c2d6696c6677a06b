import { picture } from './pictures';

const SUBJECTS = [
  'Spreadsheets',
  'Public speaking',
  'Project management',
  'Statistics',
  'Data protection',
  'Photography',
  'Bookkeeping',
  'French',
  'Mindfulness',
  'Writing for the web',
  'Negotiation',
  'Time management',
];
const PARTS = ['first steps', 'the basics', 'in practice', 'case studies', 'for experts'];

/** Courses of other companies, which a learner may bring to the platform. */
export const marketplace = SUBJECTS.flatMap((subject, at) =>
  PARTS.map((part, level) => {
    const title = `${subject}: ${part}`;
    return { id: 7001 + at * PARTS.length + level, title, image: picture('scene', title) };
  }),
);
