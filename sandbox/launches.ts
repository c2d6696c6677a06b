import { subjectOf } from './blurbs';
import type { LearningObject } from './learningObjects';
import { lessons } from './lessons';
import { nameOf, type User } from './people';
import { countPages } from './pictures';
import type { Subject } from './pictures/subjects';
import { HOSTILE } from './texts';

/** Documents are sent as one picture for each page. */
export const SLIDES = ['pdf', 'images', 'excel', 'ppt', 'authoring'];
/** Services that play their own videos. */
export const EMBEDDED: Record<string, string> = {
  youtube: 'https://www.youtube.com/watch?v=larkfield01',
  vimeo: 'https://vimeo.com/100000001',
  wistia: 'https://larkfield.wistia.com/medias/larkfield1',
};
/** Packages that play on a page of their own. */
export const ACTIVITIES = ['tincan', 'aicc', 'elucidat'];

export const pagesOf = ({ id }: LearningObject) => countPages(id) || 3;

const DIRECTOR = 1011;
const video = ({ id }: LearningObject) => ({
  mp4_url: `{cdn}/files/media/${id === DIRECTOR ? 'director' : 'clip'}.mp4`,
  ...(id === DIRECTOR && { hls_url: '{cdn}/files/media/clip.m3u8' }),
  is_seekable: id !== 1043,
  subtitles: [
    { default: false, label: 'English', src: '{cdn}/files/media/en.vtt', srclang: 'en' },
    { default: true, label: 'Italiano', src: '{cdn}/files/media/it.vtt', srclang: 'it' },
  ],
});

export const LTI_SUBMIT = 'Open "the tool" & go';
export const LTI_SIGNATURE = 'c2lnbmF0dXJl+/=';
const lti = ({ id, name }: LearningObject, user: User) => ({
  url: '{origin}/launch/tool',
  basiclti_submit: LTI_SUBMIT,
  completion_mode: 'on_open',
  context_id: String(id),
  context_title: "O'Byrne's ward",
  launch_presentation_return_url: '{origin}/files/page/back',
  lis_person_contact_email_primary: user.email,
  lis_person_name_full: `"${nameOf(user)}" & friends`,
  lis_result_sourcedid: null,
  lti_message_type: 'basic-lti-launch-request',
  lti_version: 'LTI-1p0',
  mode: 'live',
  oauth_consumer_key: 'larkfield',
  oauth_signature: LTI_SIGNATURE,
  oauth_skipped_params: 'mode',
  resource_link_id: String(id),
  resource_link_title: name,
  user_id: user.id,
});

const pages: Record<string, string> = {
  1028: `<p>The canteen is on the ground floor.</p>${HOSTILE}<p><img src="/files/picture/scene/Canteen.png" width="300"></p>`,
  1058:
    '<p>The canteen is on the ground floor, behind the chapel. It opens at half past six, and the soup is good.</p>' +
    '<p>Bicycles stand below the roof beside the emergency room, cars on the second level. Your badge opens both.</p>' +
    '<p>For the night there is a fridge on every ward. Write your name on what is yours, and share what is not.</p>',
  12202:
    '<p>Right patient, right drug, right dose, right way, right time. Say them aloud, also when nobody listens.</p>' +
    '<p>Two pairs of eyes for insulin, heparin and opiates. The second pair reads the label, not the first pair’s mind.</p>',
  12302:
    '<p>You asked for quieter nights. The trolleys have new wheels, and the lift no longer speaks after ten.</p>' +
    '<p>You asked for more time to learn. Two hours a month are yours, and your manager has to plan them.</p>',
  1029: '<p>You have seen the whole house now. See you on the wards!</p>',
};

const illustrations: Record<string, Subject> = {
  1058: 'canteen',
  12202: 'medicines',
  12302: 'smiles',
  1029: 'team',
  10302: 'calm',
  11102: 'exit',
  11402: 'records',
};

const courseOf = ({ id }: LearningObject) => Math.floor(Number(id) / 100);

/** What the company has written for a page of its own. */
export function contentsOfPage(
  page: LearningObject,
  addressOf = (shown: Subject) => `/files/picture/scene/${shown}.png`,
) {
  const { id, name } = page;
  const { paragraphs = ['That was all.'] } = lessons[courseOf(page)] ?? {};
  const shown = illustrations[id] ?? subjectOf(courseOf(page));
  const picture = shown ? `<p><img src="${addressOf(shown)}" style="width: 100%; max-width: 480px"></p>` : '';
  return `${picture}<h2>${name}</h2>${pages[id] ?? paragraphs.map(text => `<p>${text}</p>`).join('')}`;
}

/** What the app needs to open a learning object. */
export function launchOf(object: LearningObject, user: User, bookmark = 0) {
  const { id, type, name: title } = object;
  if (type === 'video') return { title, bookmark, ...video(object) };
  if (SLIDES.includes(type)) {
    const numbers = Array.from({ length: pagesOf(object) }, (_, at) => at + 1);
    return { title, bookmark, slides: numbers.map(number => `{cdn}/files/slide/${id}/${number}`) };
  }
  if (EMBEDDED[type]) return { title, bookmark, url: EMBEDDED[type] };
  if (type === 'scormorg') {
    return { title, launch_url: `//{host}/launch/scorm/${id}?player=web&auth_code=abc123` };
  }
  if (ACTIVITIES.includes(type)) {
    return { title, launch_url: `//{host}/launch/activity/${id}?player=web&user=${user.id}` };
  }
  if (type === 'file') return { title, filename: "Form (it's new).pdf", filesize: 812_000 };
  if (type === 'lti') return { title, ...lti(object, user) };
  return { title };
}
