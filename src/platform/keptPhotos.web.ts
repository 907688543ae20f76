import type * as phone from './keptPhotos';

/** In a browser the address of a photo holds the photo itself. */
export const keepPhoto: typeof phone.keepPhoto = async (uri) => uri;
export const findKeptPhoto: typeof phone.findKeptPhoto = (uri) => uri;
export const dropKeptPhotos: typeof phone.dropKeptPhotos = async () => {};
