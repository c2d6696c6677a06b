import { refuse } from '../answers';
import { customPages } from '../customPages';
import type { Platform } from '../platform';

export function pages({ endpoint }: Platform) {
  endpoint('GET /pages/v1/pages/:id', {}, ({ params, companyId }) => {
    if (params.id === '7') refuse(403, "This page isn't for you");
    return (companyId === 'larkfield' && customPages[params.id]) || refuse(404, 'No such page');
  });
}
