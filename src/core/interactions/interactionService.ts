import type { Interaction } from '#/core/database/interactions';
import { getHttpClient } from '#/core/http/client';
import {
  type ServerWriteResult,
  toInteractionEventsRequest,
  toInteractionEventsResponse,
} from './interactionMapper';

export async function putInteractionEvents(
  baseUrl: string,
  accessToken: string,
  interactions: Interaction[],
) {
  const client = getHttpClient({ baseUrl, accessToken });
  const events = toInteractionEventsRequest(interactions);
  return toInteractionEventsResponse(
    await client.post<ServerWriteResult>('/vorn/interactionbus/v1/write', events),
  );
}
