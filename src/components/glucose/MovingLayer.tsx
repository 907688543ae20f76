import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { type ChartView, EDGE } from './chartView';

interface LayerProps {
  view: ChartView;
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

/** Holds what moves with the glucose line without being stretched like it. The chart tells it in words of its own. */
export function MovingLayer({ view: { scroll }, style, children }: LayerProps) {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: EDGE - scroll.get() }] }));
  return (
    <Animated.View aria-hidden style={[styles.layer, style, moved]}>
      {children}
    </Animated.View>
  );
}

interface AtMomentProps extends LayerProps {
  /** Where the moment lies while the whole range is on view. */
  x: number;
}

/** Stands at one moment. Only a pinch moves it within its layer. */
export function AtMoment({ x, view: { zoom }, style, children }: AtMomentProps) {
  const placed = useAnimatedStyle(() => ({ transform: [{ translateX: x * zoom.get() }] }));
  return <Animated.View style={[styles.item, style, placed]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  layer: { bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
  item: { left: 0, position: 'absolute' },
});
