import { top } from '../answers';
import type { Platform } from '../platform';

const CHANNELS = [
  { id: 601, name: 'Safety first' },
  { id: 602, name: 'Patients & relatives' },
  { id: 603, name: 'Everything about medication' },
  { id: 604, name: 'أخبار القسم' },
];

export function channels({ endpoint }: Platform) {
  endpoint('GET /vorn/widget/v1/channels/settings', {}, ({ user }) =>
    top({ items: user.isEmpty ? [] : CHANNELS }),
  );
}
