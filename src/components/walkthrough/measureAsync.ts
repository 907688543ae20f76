import type { View } from 'react-native';

import { measureInWindow } from '@/platform/measureInWindow';

import type { Rect } from './tooltipPlacement';

const LONGEST_WAIT_MS = 500;
const NOWHERE: Rect = { x: 0, y: 0, width: 0, height: 0 };

/** Where a view is in the window. One that is not there gives no answer and lies nowhere. */
export const measureAsync = (view: View | null | undefined): Promise<Rect> =>
  new Promise((resolve) => {
    setTimeout(resolve, LONGEST_WAIT_MS, NOWHERE);
    measureInWindow(view, (x, y, width, height) => resolve({ x, y, width, height }));
  });
