import { launchImageLibraryAsync } from 'expo-image-picker';

import type * as phone from './photoLibrary';
import { resizePhoto } from './resizePhoto';

const PICKED_SIZE = { longestSide: 1024, quality: 0.8 };

/** A page cannot look into the photo library. Those that it has seen since it was opened take its place. */
let seen: phone.LibraryPhoto[] = [];
const remember = (photo: phone.LibraryPhoto) => {
  seen = [photo, ...seen];
  return photo;
};

export const checkSavePermission: typeof phone.checkSavePermission = async () => 'granted';
export const requestSavePermission: typeof phone.requestSavePermission = async () => 'granted';
export const requestReadPermission: typeof phone.requestReadPermission = async () => 'granted';
export const getLatestPhotos: typeof phone.getLatestPhotos = async (count) => seen.slice(0, count);

export const savePhoto: typeof phone.savePhoto = async (uri) => {
  remember({ uri, filename: `${Date.now()}.jpg`, timestamp: Date.now() });
};

export const pickPhoto: typeof phone.pickPhoto = async () => {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  const [picked] = assets ?? [];
  if (!picked) return null;
  // An address that begins with "blob:" would end with the page.
  const { base64 } = await resizePhoto(picked.uri, PICKED_SIZE, true);
  URL.revokeObjectURL(picked.uri);
  const uri = `data:image/jpeg;base64,${base64}`;
  return remember({ uri, filename: picked.fileName ?? 'photo.jpg', timestamp: picked.file?.lastModified });
};
