import type * as phone from './photoFile';

/** A browser reads "data:" and "blob:" addresses like any other; a "blob:" one ends with its page. */
const read = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();

export const photoExists: typeof phone.photoExists = (uri) =>
  read(uri).then(
    () => true,
    () => false,
  );

export const sendPhoto: typeof phone.sendPhoto = async (uri, address) =>
  (await fetch(address, { method: 'PUT', body: await read(uri) })).status;
