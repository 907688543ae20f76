import type * as phone from './takePictureOfScreen';

/** The code that draws a page anew is large, so it is loaded when it is needed. */
export const takePictureOfScreen: typeof phone.takePictureOfScreen = async (quality) => {
  const { captureScreen } = await import('react-native-view-shot');
  return captureScreen({ format: 'jpg', quality, result: 'data-uri' });
};
