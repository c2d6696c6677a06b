import { toPathSegment } from '#/core/urlUtils';
import { files } from '#/device/files';

/** Where the package of a learning object is unpacked. */
export const packageFolder = (originalDomain: string, type: string, resourceId: string) =>
  `${files.documents}LMSContent/downloaded/${originalDomain}/courses/${toPathSegment(type)}/${toPathSegment(resourceId)}/`;
