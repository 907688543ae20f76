import { timeoutManager } from '@tanstack/react-query';
import Constants from 'expo-constants';
import { NativeModules } from 'react-native';

import appConfig from '../app.config';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: () => {} } }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('expo-audio', () => ({}));
// Icons find their font loaded, so that they do not change state after a test's render.
jest.mock('expo-font', () => ({
  isLoaded: () => true,
  loadAsync: async () => {},
  useFonts: () => [true, null],
}));
// Its classes are the phone's own. Tests that need photos replace src/platform/photoLibrary.
jest.mock('expo-media-library', () => ({
  getPermissionsAsync: async () => ({ canAskAgain: true, granted: false }),
  requestPermissionsAsync: async () => ({ canAskAgain: false, granted: false }),
}));
jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  setBadgeCountAsync: jest.fn(async () => true),
  scheduleNotificationAsync: jest.fn(async () => 'id'),
}));
jest.mock('expo-sensors', () => ({
  Accelerometer: { addListener: () => ({ remove: () => {} }), setUpdateInterval: () => {} },
}));
jest.mock('expo-video', () => ({ useVideoPlayer: () => ({}), VideoView: 'VideoView' }));
// The library's own stand-in for its button says of each one that takes touches that it is not disabled.
jest.mock('react-native-gesture-handler', () => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  const BaseButton = ({ enabled = true, ...props }) =>
    createElement(View, { accessible: true, ...props, onStartShouldSetResponder: () => enabled });
  return Object.create(jest.requireActual('react-native-gesture-handler'), {
    BaseButton: { value: BaseButton },
  });
});
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// With this stub react-native-mmkv notices that it runs under jest and keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-vision-camera', () => ({
  Camera: 'LiveCamera',
  useCameraDevice: (position) => ({ id: position, minZoom: 1, maxZoom: 8, position }),
  usePhotoOutput: () => ({}),
  VisionCamera: { cameraPermissionStatus: 'not-determined' },
}));
jest.mock('react-native-vision-camera-barcode-scanner', () => ({ useBarcodeScannerOutput: () => ({}) }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

Object.assign(Constants.expoConfig, appConfig);
// The preset pretends that the sign-in library's native part is there; the app leaves it out.
Object.defineProperty(NativeModules, 'RNAWSCognito', { value: undefined });

// What Node's fetch answers can only be read through Node's own streams.
for (const [name, value] of Object.entries(globalThis.nodeStreams))
  Object.defineProperty(globalThis, name, { configurable: true, value, writable: true });

// The query cache drops unused data after 5 minutes; that timer must not keep a finished run alive.
timeoutManager.setTimeoutProvider({
  setTimeout: (run, ms) => {
    const timer = setTimeout(run, ms);
    timer.unref?.();
    return timer;
  },
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: (run, ms) => setInterval(run, ms),
  clearInterval: (timer) => clearInterval(timer),
});
