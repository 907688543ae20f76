/*
 * Reads the queue of waiting photos, with each row's stored path passed through findKeptPhoto
 * before a caller sees it.
 */
import { database } from '@/data/dbConfig/database';
import { type ImagesModel, ImagesSchema } from '@/data/dbConfig/ImagesSchema';
import { getFirstOrNull } from '@/lib/getFirstOrNull';
import { findKeptPhoto } from '@/platform/keptPhotos';

/**
 * Gives a copy, so the row that the query returned keeps its stored localUrl.
 */
const withPresentPlace = (image: ImagesModel): ImagesModel => ({
  ...image,
  localUrl: findKeptPhoto(image.localUrl),
});

/** The photos that wait to be uploaded. */
export const getAllImages = async (): Promise<ImagesModel[]> =>
  (await database.query(ImagesSchema).fetch()).map(withPresentPlace);

/**
 * Null when no photo waits under the key.
 */
export const getImageByImageKey = async (imageKey: string): Promise<ImagesModel | null> =>
  getFirstOrNull((await database.query(ImagesSchema).where({ imageKey }).fetch()).map(withPresentPlace));
