export const isPage = (address: string) => /^(https?|about|blob|data):/i.test(address);

/** What pages and texts by others may lead to. They must not start whatever app they name. */
export const isWebLink = (address: string) => /^(https?|mailto|tel):/i.test(address);
