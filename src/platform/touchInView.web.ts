import { measure } from 'react-native-reanimated';

import type * as phone from './touchInView';

/** A browser tells touches in the measures of the upright page. */
export const touchInView: typeof phone.touchInView = ({ x, y }, turns, width) => {
  'worklet';
  if (turns === 0) return x;
  return turns === 1 ? y : width - y;
};

/** The place between two fingers comes from the corner of the page, not of the view. */
export const pinchInView: typeof phone.pinchInView = ({ x, y }, turns, view) => {
  'worklet';
  const box = measure(view);
  return box ? touchInView({ x: x - box.pageX, y: y - box.pageY }, turns, box.width) : x;
};

export const moveInView: typeof phone.moveInView = ({ x, y }, turns) => {
  'worklet';
  return turns === 0 ? x : y * turns;
};

export const liesAlongHeight: typeof phone.liesAlongHeight = (turns) => turns !== 0;
