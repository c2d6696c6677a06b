import type { Interaction } from '#/core/database/interactions';

/** What the service calls the app's types of learning objects. It knows all others as "other". */
const LEARNING_OBJECTS_TYPES: Record<string, string> = {
  aicc: 'aicc',
  authoring: 'slides',
  elucidat: 'elucidat',
  file: 'download',
  googledrive: 'google_drive',
  html: 'html',
  htmlpage: 'html',
  lti: 'lti',
  poll: 'survey',
  scormorg: 'scorm',
  survey: 'survey',
  test: 'quiz',
  tincan: 'tincan',
  video: 'uploaded_video',
  vimeo: 'embedded_video',
  wistia: 'embedded_video',
  youtube: 'embedded_video',
};

const toWriteItem = (interaction: Interaction) => ({
  t: interaction.timestamp,
  actor: interaction.actor,
  domain: interaction.domain,
  context: interaction.context,
  subject: Number.parseInt(interaction.subject, 10),
  verb: interaction.verb,
  payload: {
    c_id: Number.parseInt(interaction.courseIdentifier, 10),
    lo_type: interaction.loType ? (LEARNING_OBJECTS_TYPES[interaction.loType] ?? 'other') : undefined,
    lo_id: interaction.loId || undefined,
    progress: Number.parseInt(interaction.progress ?? '', 10) || undefined,
    dev: { agent: interaction.agent },
  },
});

/** Leaves out what belongs to no course. */
export const toInteractionEventsRequest = (interactions: Interaction[]) =>
  interactions.map(toWriteItem).filter(({ subject, payload }) => subject && payload.c_id);

export type ServerWriteResult = { FailedPutCount: number };

export const toInteractionEventsResponse = ({ FailedPutCount }: ServerWriteResult) => ({
  success: FailedPutCount === 0,
});
