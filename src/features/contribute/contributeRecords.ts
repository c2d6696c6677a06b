import type { Tag } from '#/ui/Form/template';

export type Id = number | string;

/** A channel that the learner may contribute to. */
export type ChannelChip = {
  /** As the platform has sent it, and gets it back. */
  key: Id;
  value: string;
  /** What becomes of a contribution, where somebody has to agree to it first. */
  description: string;
};
export type TagChip = Tag;

/** What a web page says of itself. */
export type OpenGraphTags = { title: string; description: string; image?: string };

type ContributeRequest = {
  title: string;
  description: string;
  /** By their keys. Without any it is for the learner alone. */
  channels?: Id[];
  tags: string[];
};
export type ContributeLinkRequest = ContributeRequest & { url: string; thumbnailUrl?: string };
export type ContributeMediaRequest = ContributeRequest & {
  fileName: string;
  /** Where the file lies on the device. */
  filePath: string;
  mimeType: string;
  /** Where it lies on the platform, once that has made room for it. */
  url?: string;
};

export type ContributeResponse = {
  id: Id;
  url: string;
  title: string;
  description: string;
  private: boolean;
  conversionStatus: number;
};

/** A contribution on its way. */
export type AssetToUpload = {
  key: string;
  typeLabel: string;
  /** From 0 to 1. */
  progress: number;
  error: boolean;
} & (
  | { typeAsset: 'link'; contributeRequestData: ContributeLinkRequest }
  | { typeAsset: 'media'; contributeRequestData: ContributeMediaRequest }
);

/** A contribution that has arrived, and that the platform makes ready to be shown. */
export type AssetInConverting = {
  id: string;
  title: string;
  thumbnailUrl?: string;
  assetType: string;
  typeLabel: string;
};
