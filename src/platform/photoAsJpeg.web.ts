import type * as phone from './photoAsJpeg';

export const photoAsJpeg: typeof phone.photoAsJpeg = async (uri, { longestSide, quality }) => {
  const photo = await createImageBitmap(await (await fetch(uri)).blob());
  const scale = Math.min(1, longestSide / Math.max(photo.width, photo.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(photo.width * scale);
  canvas.height = Math.round(photo.height * scale);
  canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height);
  photo.close();
  return canvas.toDataURL('image/jpeg', quality).replace(/^.*,/, '');
};
