import { PixelRatio, Platform } from 'react-native';

const ENLARGED_TEXT = 1.5;
const isIOS = Platform.OS === 'ios';

/** Facts of the phone. The browser shows what the Android app shows. */
export const DevicePlatform = {
  isIOS,
  isAndroid: !isIOS,
  getDeviceHealthAppName: () => (isIOS ? 'Apple Health' : 'Health Connect'),
  /** Read once, when the app starts. */
  shouldHandleEnlargedText: PixelRatio.getFontScale() >= ENLARGED_TEXT,
};
