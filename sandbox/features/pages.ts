import { refuse } from '../answers';
import { customPages } from '../customPages';
import { homePage } from '../homePage';
import type { Platform } from '../platform';

export function pages({ endpoint }: Platform) {
  endpoint('GET /pages/v1/pages/:id', {}, ({ params, companyId, user }) => {
    if (params.id === '7') refuse(403, "This page isn't for you");
    if (user.world === 'kind' && params.id === '1') return homePage;
    return (companyId === 'larkfield' && customPages[params.id]) || refuse(404, 'No such page');
  });
}
