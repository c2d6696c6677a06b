import type { Subject } from './pictures/subjects';

/** What the parts of a package say, a text on each page. */
export const packageParts: Record<string, string[]> = {
  'What to do': [
    'Close the door behind you. Smoke needs an open one.',
    'Take the stairs. The lift waits for the fire brigade.',
    'Count at the oak tree: who is missing, and who saw them last?',
  ],
  'What did you learn?': [
    'Which doors do you close? All of them, and you lock none.',
    'Who takes the lift? Nobody but the fire brigade.',
    'Where do we meet? At the oak tree. Whoever is there stays there.',
  ],
};

type Activity = { shows: Subject; steps: string[] };
/** Trainings that run on pages of their own, by learning object. */
export const activities: Record<string, Activity> = {
  1024: {
    shows: 'exit',
    steps: [
      'Start at the bed that is farthest from the stairs.',
      'Follow the green signs, and count the doors. In smoke you will feel them, not see them.',
      'Stop the time at the oak tree. Two minutes are good; come again with a colleague.',
    ],
  },
  1025: {
    shows: 'lifting',
    steps: [
      'Ask what the patient can do alone.',
      'Bring the bed up to your hips, and your feet apart.',
      'Count to three together. Whoever is in doubt fetches the hoist.',
    ],
  },
  1026: {
    shows: 'wound',
    steps: [
      'No cap ever goes back on a needle.',
      'The yellow box stands within reach before you begin, and is closed when it is three quarters full.',
      'Pricked all the same? Let it bleed, wash it, and be in the emergency room within two hours.',
    ],
  },
};
