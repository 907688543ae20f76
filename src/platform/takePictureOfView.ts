import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws what a view shows into a JPEG file, and gives its address. */
export const takePictureOfView = (view: RefObject<View | null>, quality: number): Promise<string> =>
  captureRef(view, { format: 'jpg', quality });
