/** Names the entry of a list that stands for no answer: the platform sends it without an id. */
export const NO_ANSWER_ID = '';
/** Of a pair that the learner leaves open. */
export const NO_ASSOCIATION_ID = '-1';

/** The platform's code for a page that it does not take without all answers. */
export const ANSWERS_MISSING = 1015;

export const QUIZ_TIMER = 'timer[quiz]';
