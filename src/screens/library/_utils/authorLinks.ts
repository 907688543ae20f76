/**
 * Addresses become short labels by dropping the scheme or whatever precedes the handle, and one
 * final slash: `site/cook/` gives `cook`.
 */
const withoutEnd = (address: string) => address.replace(/\/$/, '');

export const getAuthorWebsiteToDisplay = (address: string): string =>
  withoutEnd(address.replace(/https?:\/\//, ''));

export const getAuthorInstagramHandle = (address: string): string =>
  withoutEnd(address).split('/').at(-1) ?? '';

export const getAuthorTikTokHandle = (address: string): string => withoutEnd(address.split('@').at(-1) ?? '');
