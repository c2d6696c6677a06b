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
}
