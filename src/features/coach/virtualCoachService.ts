import { getHttpClient } from '#/core/http/client';
import { listOf } from '#/core/listOf';
import { type CoachServerMessage, toTarveloMessage } from './virtualCoachMessageMapper';

const CHANNELS = '/virtualcoach/v1/channels';
const subscriptionOf = (channelId: string) => `${CHANNELS}/${channelId}/subscriptions/mobile`;

/** The coach has an address of its own, and knows a platform by its identity: "https://" and its original domain. */
function coachAt(baseUrl: string, accessToken: string) {
  // A request without it would bring the token to whoever serves the app's own page.
  if (!baseUrl) throw new Error('The platform names no address of its coach');
  return getHttpClient({ baseUrl, accessToken });
}

export async function getChannelId(baseUrl: string, accessToken: string, identity: string) {
  const path = `${CHANNELS}/vcdm_channel?original_domain=${identity}`;
  return (await coachAt(baseUrl, accessToken).get<{ channel_id: string }>(path)).channel_id;
}

export async function getUnreadMessages(
  baseUrl: string,
  accessToken: string,
  channelId: string,
  identity: string,
) {
  const path = `${CHANNELS}/${channelId}/messages/unread`;
  const query = { original_domain: identity };
  return (await coachAt(baseUrl, accessToken).get<{ unread_count: number }>(path, query)).unread_count;
}

type PageOfMessages = {
  originalDomain: string;
  /** The page ends before this message, or else with the newest. */
  messageId?: string;
  /** How many messages. */
  window: number;
};

export async function getMessages(
  baseUrl: string,
  accessToken: string,
  channelId: string,
  aliasDomain: string,
  { originalDomain, messageId, window }: PageOfMessages,
) {
  const { messages } = await coachAt(baseUrl, accessToken).get<{ messages: CoachServerMessage[] }>(
    `${CHANNELS}/${channelId}/messages`,
    { original_domain: originalDomain, message_id: messageId, window },
  );
  return listOf(messages).map(message => toTarveloMessage(message, aliasDomain));
}

export const setPushToken = (
  baseUrl: string,
  accessToken: string,
  channelId: string,
  identity: string,
  token: string,
  deviceOs: string,
  appVersion: string,
  appIdentity: string,
  serviceFileUrl: string,
) =>
  coachAt(baseUrl, accessToken).post(subscriptionOf(channelId), {
    original_domain: identity,
    token,
    device_os: deviceOs,
    app_version: appVersion,
    app_identity: appIdentity,
    service_file_url: serviceFileUrl,
  });

export const deletePushToken = (
  baseUrl: string,
  accessToken: string,
  channelId: string,
  identity: string,
  token: string,
) => coachAt(baseUrl, accessToken).delete(subscriptionOf(channelId), { original_domain: identity, token });
