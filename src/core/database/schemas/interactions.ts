import { optional, text, wholeNumber } from '#/device/objects/schema';

/** What a learner did with a course, until the platform knows it. */
export const interactionsSchema = {
  name: 'Interactions',
  primaryKey: 'timestamp',
  fields: {
    timestamp: wholeNumber,
    actor: text,
    domain: text,
    context: text,
    subject: text,
    verb: text,
    courseIdentifier: text,
    loType: optional(text),
    loId: optional(text),
    progress: optional(text),
    agent: text,
  },
};
