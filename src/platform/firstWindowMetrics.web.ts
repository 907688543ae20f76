import { Dimensions } from 'react-native';

import type * as phone from './firstWindowMetrics';

/** A browser tells its safe area only after a first frame. Nearly always there is none, so the app need not wait. */
export const firstWindowMetrics: typeof phone.firstWindowMetrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: Dimensions.get('window').width, height: Dimensions.get('window').height },
};
