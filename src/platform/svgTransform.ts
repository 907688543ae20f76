import type { NumberProp } from 'react-native-svg';

interface GroupTransform {
  transform?: string;
  matrix?: NumberProp[];
}

/** Stretches a group of a drawing sideways and moves it, from frame to frame. */
export function svgTransform(stretch: number, x: number): GroupTransform {
  'worklet';
  return { matrix: [stretch, 0, 0, 1, x, 0] };
}
