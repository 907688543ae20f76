/*
 * Copies and deletes nothing: a photo's uri stays the same when it is kept or looked up.
 */
import type * as phone from '../src/platform/keptPhotos';

export const keepPhoto: typeof phone.keepPhoto = async (uri) => uri;
export const findKeptPhoto: typeof phone.findKeptPhoto = (uri) => uri;
export const dropKeptPhotos: typeof phone.dropKeptPhotos = async () => {};
