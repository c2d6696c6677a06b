import type { Cookies } from './contract';

export const cookies: Cookies = { async clear() {} };
