import { database } from '@/data/dbConfig/database';
import { type ImagesModel, ImagesSchema } from '@/data/dbConfig/ImagesSchema';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

/** The photos that wait to be uploaded. */
export const getAllImages = () => database.query(ImagesSchema).fetch();

export const getImageByImageKey = async (imageKey: string): Promise<ImagesModel | null> =>
  getFirstOrNull(await database.query(ImagesSchema).where({ imageKey }).fetch());
