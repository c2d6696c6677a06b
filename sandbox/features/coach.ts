import { refuse, top } from '../answers';
import { any, filled, need, opt } from '../forms';
import type { User } from '../people';
import type { Platform } from '../platform';
import { talkOf, unreadOf } from '../talks';

const CHANNELS = '/coach/virtualcoach/v1/channels';
const IDENTITY = /^https:\/\/(larkfield|brackwater)\.example$/;
const channelOf = ({ id }: User) => `channel-${id}`;

/** The service of the virtual coach, at the addresses that the company's bootstrap names. */
export function coach({ endpoint, memory }: Platform) {
  const ofPlatform = { original_domain: need(IDENTITY) };
  const talkIn = (channel: string, user: User) =>
    channel === channelOf(user) ? talkOf(memory, user) : refuse(404, 'There is no such channel');

  endpoint(`GET ${CHANNELS}/vcdm_channel`, { query: ofPlatform }, ({ user }) =>
    top({ channel_id: channelOf(user) }),
  );
  endpoint(`GET ${CHANNELS}/:channel/messages/unread`, { query: ofPlatform }, ({ params, user }) =>
    top({ unread_count: unreadOf(talkIn(params.channel, user)) }),
  );
  endpoint(
    `GET ${CHANNELS}/:channel/messages`,
    { query: { ...ofPlatform, message_id: opt(filled), window: need(/^\d+$/) } },
    ({ params, query, user }) => {
      const { messages } = talkIn(params.channel, user);
      const before = messages.findIndex(({ message_id }) => message_id === query.get('message_id'));
      if (query.has('message_id') && before < 0) refuse(400, 'There is no such message');
      const older = query.has('message_id') ? messages.slice(0, before) : messages;
      return top({ messages: older.slice(-Number(query.get('window'))) });
    },
  );

  const subscription = { original_domain: IDENTITY, token: filled };
  endpoint(
    `POST ${CHANNELS}/:channel/subscriptions/mobile`,
    {
      body: {
        ...subscription,
        device_os: ['android', 'ios'],
        app_version: filled,
        app_identity: any,
        service_file_url: any,
      },
    },
    ({ params, body, user }) => {
      talkIn(params.channel, user).pushTokens.push(body.token);
      return top({});
    },
  );
  endpoint(
    `DELETE ${CHANNELS}/:channel/subscriptions/mobile`,
    { body: subscription },
    ({ params, body, user }) => {
      const talk = talkIn(params.channel, user);
      talk.pushTokens = talk.pushTokens.filter(token => token !== body.token);
      return top({});
    },
  );
}
