import { askBootstrap, getHttpClient } from '#/core/http/client';
import { toAuth0Settings, toBootstrap } from './bootstrapMapper';
import { toFeatureToggles } from './platformFlags';
import type { ServerAuth0Settings, ServerBootstrap } from './serverBootstrap';

export async function getBootstrap(baseUrl: string) {
  const { data, home: responseUrl } = await askBootstrap<ServerBootstrap>(baseUrl);
  return { bootstrap: toBootstrap(data), featureToggles: toFeatureToggles(data), responseUrl };
}

export async function auth0Settings(baseUrl: string, accessToken?: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<{ data: ServerAuth0Settings }>('/manage/v1/auth0/settings');
  return toAuth0Settings(data);
}
