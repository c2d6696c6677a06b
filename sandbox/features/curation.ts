import { refuse } from '../answers';
import { either, id, text } from '../forms';
import { curationOf, type ItemKind } from '../learning';
import type { Platform } from '../platform';

const PATHS: [string, ItemKind][] = [
  ['/learn/v1/courses', 'course'],
  ['/learn/v1/lp', 'plan'],
  ['/share/v1/assets', 'asset'],
];

/** Learners hide what is not for them, and report what is out of date. */
export function curation({ endpoint, memory }: Platform) {
  for (const [path, kind] of PATHS) {
    endpoint(`PUT ${path}/:id/dismission`, {}, ({ params, user }) => {
      curationOf(memory, user, kind, Number(params.id)).isHidden = true;
      return { success: true };
    });
    endpoint(`DELETE ${path}/:id/dismission`, {}, ({ params, user }) => {
      curationOf(memory, user, kind, Number(params.id)).isHidden = false;
      return { success: true };
    });
    if (kind === 'plan') continue;
    endpoint(`PUT ${path}/:id/reporting`, {}, ({ params, user }) => {
      const curation = curationOf(memory, user, kind, Number(params.id));
      const already_marked = curation.isOutdated;
      curation.isOutdated = true;
      return { success: true, already_marked };
    });
  }
  endpoint(
    'POST /share/v1/discover/exclusion',
    { body: { content_id: id, title: text, description: text, link_url: text, skill: either('', id) } },
    ({ body, user }) => {
      const content_id = Number(body.content_id);
      const item = { id: 9000 + content_id, content_id, user_id: user.id };
      memory.exclusions[`${user.id} ${content_id}`] = item;
      return { item };
    },
  );
  endpoint('DELETE /share/v1/discover/exclusion/:id', {}, ({ params, user }) => {
    const key = `${user.id} ${Number(params.id) - 9000}`;
    const item = memory.exclusions[key] ?? refuse(404, 'Nothing is excluded by this id');
    delete memory.exclusions[key];
    return { item };
  });
}
