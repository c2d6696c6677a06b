import { refuse, top } from '../answers';
import { narrowing, ownerOf, toItems } from '../channelItems';
import { opt, text } from '../forms';
import { filterForms, sorted, sortForms } from '../lists';
import type { User } from '../people';
import type { Platform } from '../platform';
import { type Asset, kindTags, tags } from '../sharedContent';
import { seenBy } from '../worlds';

/** The platform turns documents into a picture of each page. */
const pagesOf = ({ id }: Asset) =>
  [1, 2, 3].map(number => ({ url: `{cdn}/files/slide/asset-${id}/${number}` }));
const SOURCES: Record<number, object[]> = {
  1: [{ url: '{cdn}/files/media/clip.mp4', src: 'nowhere' }],
  12: [{ src: '{cdn}/files/media/tone.wav' }],
  15: [{ url: '{origin}/files/page/link' }],
  16: [{ url: '{origin}/files/document/d/ASSET/edit?usp=sharing' }],
  21: [{ url: 'https://vimeo.com/100000002' }],
};

/** What colleagues have shared: one by one, in playlists, and the learner's own. */
export function sharedContent({ endpoint, memory }: Platform) {
  const find = (id: string, user: User) => {
    const asset = memory.assets.find(each => String(each.id) === id);
    if (!asset) return refuse(404, 'There is no such content');
    return asset.isPrivate && asset.owner !== user.id ? refuse(403, 'This is private') : asset;
  };
  const chips = (ids: number[]) =>
    ids.map(channel_id => ({
      channel_id,
      name: memory.channels.find(({ id }) => id === channel_id)?.name.replaceAll("'", '&#039;'),
    }));
  const ratingOf = (asset: Asset, user: User) => {
    const own = memory.ratings[`${user.id} ${asset.id}`];
    return {
      rating: own === undefined ? asset.rating : (asset.rating + own) / 2,
      can_rate: own === undefined && asset.owner !== user.id,
    };
  };

  endpoint('GET /share/v1/assets/:id{\\d+}', {}, ({ params, user }) => {
    const asset = find(params.id, user);
    return {
      id: asset.id,
      title: asset.title,
      description: asset.description,
      date_created: asset.created,
      kind: { type: asset.kind },
      is_private: asset.isPrivate,
      views: asset.views,
      thumbnail: { original: asset.thumbnail ?? '' },
      owner: ownerOf(memory, asset.owner),
      channels: chips(asset.channels),
      tags: asset.tags,
      rating: ratingOf(asset, user),
      actions: [],
      player: {
        content: {
          sources: asset.source ? [{ url: asset.source }] : (SOURCES[asset.kind] ?? pagesOf(asset)),
        },
      },
    };
  });
  endpoint('PUT /share/v1/assets/:id/track', {}, ({ params, user }) => {
    const shared = [...memory.assets, ...memory.playlists].find(({ id }) => String(id) === params.id);
    if (!shared) refuse(404, 'There is no such content');
    else shared.views += 1;
    const mark = `${user.id} ${params.id}`;
    if (!memory.watched.includes(mark)) memory.watched.push(mark);
  });
  endpoint(
    'PUT /share/v1/assets/:id/rating',
    { body: { rating: [1, 2, 3, 4, 5] } },
    ({ params, body, user }) => {
      const asset = find(params.id, user);
      memory.ratings[`${user.id} ${asset.id}`] = body.rating;
      return ratingOf(asset, user);
    },
  );
  endpoint('GET /share/v1/similars/:id', { query: { page_size: '7', page: '1' } }, ({ params, user }) => {
    const { id, kind } = find(params.id, user);
    const others = memory.assets
      .filter(asset => asset.id !== id && !asset.isPrivate && seenBy(user)(asset))
      .slice(0, 6);
    return { items: kind === 12 ? [] : toItems(memory, user, [901, 903, ...others.map(asset => asset.id)]) };
  });

  endpoint('GET /vorn/share/v1/playlist/:id', {}, ({ params, user }) => {
    const playlist = memory.playlists.find(({ id }) => String(id) === params.id);
    const { id, title, description, views, owner, assets } = playlist ?? refuse(404, 'No such playlist');
    const data = {
      id,
      title,
      description,
      date_created: '2026-01-07 09:30:00',
      is_private: false,
      views,
      channels: chips([601]),
      tags: user.world === 'kind' ? kindTags : tags.slice(0, 3),
      owner: ownerOf(memory, owner),
    };
    return top({ data, items: toItems(memory, user, assets) });
  });

  endpoint(
    'GET /vorn/widget/v1/channels/myChannel',
    {
      query: {
        ...filterForms,
        ...sortForms,
        exclude_channels_info: '1',
        page: '1',
        page_size: '500',
        search_text: opt(text),
      },
    },
    ({ query, user }) => {
      const mine = [...memory.assets, ...memory.playlists].filter(
        ({ owner, ...shared }) => owner === user.id && !('readyAt' in shared && shared.readyAt > Date.now()),
      );
      const items = toItems(
        memory,
        user,
        mine.map(({ id }) => id),
      ).filter(narrowing(query));
      const [attribute, direction] = [query.get('sort_attr') ?? 'title', query.get('sort_dir') ?? undefined];
      return { items: sorted(items, ({ title }) => title, attribute, direction) };
    },
  );
}
