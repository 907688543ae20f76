/**
 * Without a slash the index is -1, so the whole uri returns.
 */
export const getFileNameFromUri = (uri: string): string => uri.slice(uri.lastIndexOf('/') + 1);
