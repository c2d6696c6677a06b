import { decodeEntities } from '#/core/commonUtils';

/** What a web page says of itself. */
export type OpenGraphTags = { title: string; description: string; image?: string };

export type ServerOpenGraphTags = {
  title?: string | null;
  description?: string | null;
  image?: string | null;
};

export const toOpenGraphTag = (server: ServerOpenGraphTags): OpenGraphTags => ({
  title: decodeEntities(server.title ?? ''),
  description: decodeEntities(server.description ?? ''),
  image: server.image ?? undefined,
});
