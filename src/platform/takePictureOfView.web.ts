import type * as phone from './takePictureOfView';

/** The code that draws a page anew is large, so it is loaded when it is needed. */
export const takePictureOfView: typeof phone.takePictureOfView = async (view, quality) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality, result: 'data-uri' });
};
