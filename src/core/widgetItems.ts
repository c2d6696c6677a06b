import { listOf } from './listOf';
import { titleOf } from './textOf';
import { buildUrlWithProtocol } from './urlUtils';

/** What the platform may leave out of an answer, or send as nothing. */
export type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
export type Id = number | string;

export type ServerOwner = Sent<{ id: Id; short_name: string; full_name: string; avatar: string }>;

/** Who has shared something. */
export const toOwner = (server: ServerOwner) => ({
  id: server.id ?? '',
  shortName: titleOf(server.short_name),
  fullName: titleOf(server.full_name),
  avatar: toImageUrl(server.avatar) || undefined,
});
export type Owner = ReturnType<typeof toOwner>;

export const toImageUrl = (address?: string | null) => (address ? buildUrlWithProtocol(address) : '');

export type ServerCuration = Sent<{
  actions: { type: string }[];
  hidden: unknown;
  outdated: { already_marked: boolean };
}>;

/** What a learner has said of an item, and may say of it. */
export function toCuration({ actions, hidden, outdated }: ServerCuration, isAsset: boolean) {
  const types = listOf(actions).map(({ type }) => type);
  return {
    /** As the item's menu lists them. The platform has those of assets the other way round. */
    actions: isAsset ? types.reverse() : types,
    hidden: Boolean(hidden),
    outdated: outdated?.already_marked ?? false,
  };
}
