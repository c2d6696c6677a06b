import { refuse, top } from '../answers';
import { any, either, filled, judge, need, opt, text } from '../forms';
import type { User } from '../people';
import { fillPlaces, placeOf } from '../places';
import type { Platform } from '../platform';
import { answerTo, plain, say, talkOf, unreadOf } from '../talks';

const CHANNELS = '/coach/virtualcoach/v1/channels';
const IDENTITY = /^https:\/\/(larkfield|brackwater)\.example$/;
/** In milliseconds. */
const THINKING_TIME = 500;
const channelOf = ({ id }: User) => `channel-${id}`;

/**
 * The service of the virtual coach, at the addresses that the company's bootstrap names. It never answers to "silence",
 * and ends the connection when told to "hang up".
 */
export function coach({ endpoint, memory, sockets }: Platform) {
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

  sockets.set('/coach/socket', (socket, url, note) => {
    const session = memory.sessions[url.searchParams.get('access_token') ?? ''];
    const user = memory.users.find(({ id }) => id === session?.userId);
    if (!user || session?.ended) return socket.terminate();
    judge(IDENTITY, url.searchParams.get('original_domain'), 'original_domain', note);

    const talk = talkOf(memory, user);
    const place = placeOf(url, memory.companies);
    const send = (frame: object) => socket.send(fillPlaces(JSON.stringify(frame), place));
    socket.on('message', data => {
      const frame = JSON.parse(String(data));
      judge(frameForm(channelOf(user)), frame, 'frame', note);
      if (frame.action === 'markMessageAsRead') talk.readId = frame.message_id;
      if (frame.action !== 'sendMessage') return;

      send({ message: say(talk, [plain(frame.message)], String(user.id)) });
      if (frame.message.includes('silence')) return;
      setTimeout(() => {
        if (frame.message.includes('hang up')) return socket.terminate();
        if (frame.message.includes('nonsense')) socket.send('{"message":');
        send({ message: say(talk, answerTo(user, frame.message)) });
      }, THINKING_TIME);
    });
  });
}

const frameForm = (channel_id: string) =>
  either(
    { action: ['subscribeToChannel', 'unsubscribeToChannel'], channel_id },
    { action: 'markMessageAsRead', message_id: filled },
    { action: 'sendMessage', channel_id, message: text },
  );
