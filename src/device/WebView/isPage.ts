export const isPage = (address: string) => /^(https?|about|blob|data):/i.test(address);
