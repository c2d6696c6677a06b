import { buildUrlWithProtocol } from '#/core/urlUtils';

/** The platform's address of a picture or a file, if there is one. */
export const toAddress = (address?: string | null) => (address ? buildUrlWithProtocol(address) : undefined);
