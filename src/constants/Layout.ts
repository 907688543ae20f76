import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { getScreenSize } from '@/platform/screenSize';

const screen = getScreenSize();
const window = Dimensions.get('window');
const frame = initialWindowMetrics?.frame;
const startedUpright = screen.height >= screen.width;

/** The app is locked upright, so sizes that were read in another position are turned. */
const upright = ({ width, height }: { width: number; height: number }) =>
  startedUpright ? { width, height } : { width: height, height: width };

const uprightScreen = upright(screen);

/** Measures in points, read once when the app starts. */
export const Layout = {
  window: upright({ width: frame?.width || window.width, height: frame?.height || window.height }),
  screen: uprightScreen,
  isSmallDevice: uprightScreen.width <= 375,
  isSmallDeviceHeight: uprightScreen.height <= 667,
  isLargeDeviceHeight: uprightScreen.height > 900,
  padding: {
    screenHorizontal: 24,
    screenVertical: 32,
    card: 16,
    cardHorizontal: 16,
    cardVertical: 16,
    navHeader: 10,
  },
  margin: { cardVertical: 6 },
};
