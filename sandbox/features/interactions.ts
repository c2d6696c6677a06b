import { top } from '../answers';
import { filled, int, list, opt, text } from '../forms';
import type { Platform } from '../platform';

const VERBS = (
  'course_open lo_open lo_close scorm_load tincan_load aicc_load elucidat_load gdrive_load html_load lti_load ' +
  'slides_change_slide uploaded_video_play uploaded_video_pause uploaded_video_progress uploaded_video_end ' +
  'embedded_video_play embedded_video_pause embedded_video_progress embedded_video_end survey_start ' +
  'survey_go_to_page survey_submit survey_leave download_download'
).split(' ');
const TYPES = (
  'aicc assignment download elucidat embedded_video google_drive html lti quiz scorm slides survey tincan ' +
  'uploaded_video other'
).split(' ');
const AT_ONCE = 100;

/** What learners did inside of courses, by user. */
export const seedInteractions = () => ({}) as Record<number, { verb: string }[]>;

export function interactions({ endpoint, memory }: Platform) {
  const interaction = {
    t: int,
    actor: filled,
    domain: filled,
    context: 'course_player',
    subject: int,
    verb: VERBS,
    payload: {
      c_id: int,
      lo_type: opt(TYPES),
      lo_id: opt(text),
      progress: opt(int),
      dev: { agent: /^(ANDROID|IOS) \S/ },
    },
  };
  endpoint('POST /vorn/interactionbus/v1/write', { body: list(interaction) }, ({ body, user, note }) => {
    if (body.length > AT_ONCE) note(`body: ${body.length} interactions at once`);
    for (const { actor, payload } of body) {
      if (payload.progress === 0) note('body: a progress of 0 is left out');
      if (actor !== String(user.id)) note(`body: the actor ${actor} is somebody else`);
    }
    memory.interactions[user.id] = [...(memory.interactions[user.id] ?? []), ...body];
    return top({ FailedPutCount: 0 });
  });
}
