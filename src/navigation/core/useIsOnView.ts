import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';

import { ModalContext } from './ModalContext';

/** Whether neither another screen nor a window lies over the screen that asks. */
export function useIsOnView(): boolean {
  const queue = use(ModalContext);
  return useIsFocused() && !(queue && queue.isScreenCovered);
}
