/** Whether a learner may enter a course, in the platform's words. */
export const CourseEnterStatusValue = {
  PLAY: 'play',
  BUY: 'buy',
  ENROLL: 'enroll',
  LOCKED: 'locked',
  IN_WAITING_LIST: 'in_waiting_list',
  IN_WAITING_LIST_PLAY: 'in_waiting_list_play',
  IN_WAITING_LIST_ENROLL: 'in_waiting_list_enroll',
} as const;

/** What the course screen offers. */
export const STATUS_COURSE_CANT_ENTER = 'CANT_ENTER';
export const STATUS_COURSE_PLAY = 'PLAY';
export const STATUS_COURSE_ENROLL = 'ENROLL';
export const STATUS_COURSE_BUY = 'BUY';
export const STATUS_COURSE_LOCK = 'LOCK';

export const COMPLETED_COURSE = 'completed';

/** How far a learner is with a learning object. */
export const LOStatus = {
  IN_PROGRESS: 'in_progress',
  NOT_STARTED: 'not_started',
  COMPLETED: 'completed',
} as const;

/** Who may rate a course. */
export const COURSE_RATING_DISABLED = 'disabled';
export const COURSE_RATING_ALWAYS = 'always';
export const COURSE_RATING_ONLY_ENROLLED = 'only_enrolled';
export const COURSE_RATING_ONLY_COMPLETED = 'only_completed';

/** Who may enrol a learner. */
export const FREE_ENROLLED = 'FREE_ENROLLED';
export const MODERATOR_ENROLLED = 'MODERATOR_ENROLLED';
export const ADMIN_ENROLLED = 'ADMIN_ENROLLED';

/** How an assignment was judged. */
export const ASSIGNMENT_WAITING = 'waiting';
export const ASSIGNMENT_PASSED = 'passed';
export const ASSIGNMENT_FAILED = 'failed';
