import generic from '../../App/Assets/placeholder.png';
import asset from '../../App/Assets/placeholders/asset.png';
import classroom from '../../App/Assets/placeholders/classroom.png';
import elearning from '../../App/Assets/placeholders/elearning.png';
import externalContent from '../../App/Assets/placeholders/externalContent.png';
import learningPlan from '../../App/Assets/placeholders/learningPlan.png';
import link from '../../App/Assets/placeholders/link.png';
import playlist from '../../App/Assets/placeholders/playlist.png';
import webinar from '../../App/Assets/placeholders/webinar.png';
import {
  assetType,
  DEFAULT_PUBLIC_SERVER_FOLDER_PATH,
  TYPE_ASSET,
  TYPE_CLASSROOM,
  TYPE_ELEARNING,
  TYPE_LEARNING_PLAN,
  TYPE_PLAYLIST,
  TYPE_SORVELLA_OBJECT,
  TYPE_WEBINAR,
} from './appConstants';
import { buildUrlWithDomain, buildUrlWithProtocol } from './urlUtils';

const pictures = new Map<string, number>([
  [TYPE_ELEARNING, elearning],
  [TYPE_CLASSROOM, classroom],
  [TYPE_WEBINAR, webinar],
  [TYPE_ASSET, asset],
  [TYPE_LEARNING_PLAN, learningPlan],
  ['contribute_link', link],
  [TYPE_PLAYLIST, playlist],
  [TYPE_SORVELLA_OBJECT, externalContent],
  ...Object.keys(assetType).map((kind): [string, number] => [kind, asset]),
]);

/** The picture of an item that has none of its own, by its type or by the number of an asset's kind. */
export const getPlaceholderImage = (type?: string | number | null) => pictures.get(String(type)) ?? generic;

export const getThumbnailImageUrl = (path: string, domain: string) =>
  path.startsWith(DEFAULT_PUBLIC_SERVER_FOLDER_PATH)
    ? buildUrlWithDomain(path, domain)
    : buildUrlWithProtocol(path);
