import { getHttpClient } from '#/core/http/client';
import { toAuth0Settings, toBootstrap } from './bootstrapMapper';
import { toFeatureToggles } from './platformFlags';
import type { ServerAuth0Settings, ServerBootstrap } from './serverBootstrap';

const BOOTSTRAP = '/manage/v1/mobile/bootstrap';

/** What the platform at an address says about itself, and the address that it has in truth. */
export async function getBootstrap(baseUrl: string) {
  const { data: answer, url } = await getHttpClient({ baseUrl }).getWithAddress(BOOTSTRAP);
  const { data } = answer as { data: ServerBootstrap };
  const [responseUrl = baseUrl] = url.split(BOOTSTRAP);
  return { bootstrap: toBootstrap(data), featureToggles: toFeatureToggles(data), responseUrl };
}

export async function auth0Settings(baseUrl: string, accessToken?: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<{ data: ServerAuth0Settings }>('/manage/v1/auth0/settings');
  return toAuth0Settings(data);
}
