import type { View } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';

/** By how many quarter turns, clockwise, a view is turned against the screen. */
export type QuarterTurns = -1 | 0 | 1;

interface Place {
  x: number;
  y: number;
}

/** How far from a view's own left edge a finger is. Phones tell it in the view's measures, also when it is turned. */
export function touchInView({ x }: Place, _turns: QuarterTurns, _width: number): number {
  'worklet';
  return x;
}

/** The same for the middle between two fingers. */
export function pinchInView({ x }: Place, _turns: QuarterTurns, _view: AnimatedRef<View>): number {
  'worklet';
  return x;
}

/** How far, or how fast, a finger has moved along the view's own width. */
export function moveInView({ x }: Place, _turns: QuarterTurns): number {
  'worklet';
  return x;
}

/** Whether the view's own width lies along the height of the page on which touches are told. */
export const liesAlongHeight = (_turns: QuarterTurns): boolean => false;
