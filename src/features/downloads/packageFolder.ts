import { Database } from '#/core/database';
import { toPathSegment } from '#/core/urlUtils';
import { files } from '#/device/files';

/** Where the package of a learning object is unpacked. */
export function packageFolder(originalDomain: string, type: string, resourceId: string) {
  const { folder = originalDomain } = Database.getResourceByKey(originalDomain, resourceId, type) ?? {};
  return `${files.documents}LMSContent/downloaded/${folder}/courses/${toPathSegment(type)}/${toPathSegment(resourceId)}/`;
}
