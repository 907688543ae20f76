import type * as phone from './downloadPhoto';

/** A page cannot write into a photo library, so the photo goes where the browser keeps downloads. */
export const downloadPhoto: typeof phone.downloadPhoto = async (address) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The photo could not be loaded (${answer.status})`);
  const photo = await answer.blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(photo);
  link.download = `meal.${photo.type.split('/')[1] ?? 'jpg'}`;
  link.click();
  URL.revokeObjectURL(link.href);
};
