import { refuse } from './answers';
import { digits, either, filled, type Given, list, text } from './forms';
import type { LearningObject } from './learningObjects';
import type { Memory } from './memory';
import type { User } from './people';
import { barePicture } from './pictures';
import { HOSTILE, inMinutes } from './texts';

type File = { filename: string; url: string };
type Submission = {
  id: number;
  name: string;
  description: string;
  submission_date: string;
  status: 'waiting' | 'failed' | 'passed';
  score: number | null;
  files?: File[];
  video_url: string;
  learner_reply: string | null;
  evaluation_date?: string;
  evaluator_comment?: string;
  evaluation_file?: File;
  evaluator?: object;
};
type Homework = {
  instructions: string;
  allow_resubmission: boolean;
  allow_multiple_uploads: boolean;
  submissions: Submission[];
};

const marked: Submission = {
  id: 91,
  name: "My first try, it's short",
  description: 'One page, by hand',
  submission_date: inMinutes(-9000),
  status: 'failed',
  score: 40,
  files: [
    { filename: 'essay', url: '{origin}/files/document/essay.pdf' },
    { filename: 'sources', url: '//{host}/files/document/sources.txt' },
  ],
  video_url: '',
  learner_reply: null,
  evaluation_date: inMinutes(-4000),
  evaluator_comment: `<p>A good start.</p>${HOSTILE}`,
  evaluation_file: { filename: 'notes', url: '//{host}/files/document/notes.pdf' },
  evaluator: {
    instructor_id: 1012,
    avatar_url: barePicture('face', 'instructor'),
    firstname: 'Ines',
    lastname: 'Ferreira',
    email: 'instructor@larkfield.example',
  },
};
const rules = { allow_resubmission: true, allow_multiple_uploads: true };
const homework: Record<string, Homework> = {
  12111: { ...rules, instructions: `<p>Hand in your essay.</p>${HOSTILE}`.repeat(3), submissions: [marked] },
  12112: {
    instructions: '<p>One try only.</p>',
    allow_resubmission: false,
    allow_multiple_uploads: false,
    submissions: [
      {
        ...marked,
        id: 92,
        status: 'passed',
        score: 88,
        files: undefined,
        video_url: 'https://www.youtube.com/watch?v=larkfield01',
        learner_reply: 'Thank you!',
      },
    ],
  },
  12113: { instructions: '', allow_resubmission: false, allow_multiple_uploads: false, submissions: [] },
};
const letter = {
  ...rules,
  instructions:
    '<p>Write <b>one page</b> to your mentor: what has surprised you so far, and what do you still wonder about? ' +
    '<a href="https://example.com/brief">What others wrote</a></p>',
  submissions: [],
};

/** What learners have handed in, by learner and learning object: the newest first. */
export const seedSubmissions = () => ({}) as Record<string, Submission[]>;

function submissionsOf({ submissions }: Memory, user: User, { id }: LearningObject) {
  const key = `${user.id} ${id}`;
  submissions[key] ??= structuredClone((homework[id] ?? letter).submissions);
  return submissions[key];
}

export const homeworkOf = (memory: Memory, user: User, object: LearningObject) => ({
  ...(homework[object.id] ?? letter),
  submissions: submissionsOf(memory, user, object),
});

const handedIn = {
  submission: {
    description: text,
    files: list({ filename: filled, url: filled }),
    id: null,
    learner_reply: '',
    name: filled,
    video_url: text,
  },
  type: 'submission',
} as const;
const reply = {
  submission: {
    description: '',
    files: list({}),
    id: digits,
    learner_reply: filled,
    name: '',
    video_url: '',
  },
  type: 'comment_reply',
} as const;
export const homeworkForm = either(handedIn, reply);

export function takeHomework(
  memory: Memory,
  user: User,
  object: LearningObject,
  { submission, type }: Given<typeof homeworkForm>,
  note: (finding: string) => void,
) {
  const submissions = submissionsOf(memory, user, object);
  if (type === 'comment_reply') {
    const answered = submissions.find(({ id }) => String(id) === submission.id);
    if (!answered?.evaluator_comment || answered.learner_reply) refuse(400, 'There is nothing to answer');
    else answered.learner_reply = submission.learner_reply;
    return;
  }
  const { name, description, files, video_url } = submission;
  if (files.length > 0 === video_url.length > 0) note('body.track.submission: either files or a link');
  for (const { url } of files) {
    if (!memory.uploads[url]) note(`body.track.submission.files: "${url}" was never uploaded`);
  }
  submissions.unshift({
    id: 100 + submissions.length,
    name,
    description,
    files: files.map(({ filename, url }) => ({ filename, url: `{origin}/files/upload/${url}` })),
    video_url,
    submission_date: inMinutes(0),
    status: 'waiting',
    score: null,
    learner_reply: null,
  });
}
