import { offerFile } from './offerFile';
import type * as phone from './sharePicture';

export const captureView: typeof phone.captureView = async (view) => {
  // It is large, and few share.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 0.85, result: 'base64' });
};

export const sharePicture: typeof phone.sharePicture = async (title, base64) => {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return offerFile(new File([bytes], `${title}.jpg`, { type: 'image/jpeg' }), title);
};
