import { captureScreen } from 'react-native-view-shot';

/** Puts what the whole screen shows into a JPEG file, and gives its address. */
export const takePictureOfScreen = (quality: number): Promise<string> =>
  captureScreen({ format: 'jpg', quality });
