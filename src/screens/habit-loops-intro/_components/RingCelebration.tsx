/*
 * Plays a burst of dots that fly outward from a ring, then reports that it is over. One shared
 * progress value from 0 to 1 drives all the dots, and each turns it into its own place, size and
 * opacity. The end is reported by a timer, not by the animation itself.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { successHaptic } from '@/lib/haptics';

const COUNT = 60;
const DOT = 8;
const BURST_MS = 1500;
/**
 * Must stay longer than BURST_MS, or the caller could remove the burst before its dots have faded.
 */
const DONE_MS = 1600;

interface Point {
  x: number;
  y: number;
}

/** From the ring's edge to between two and three times its radius. */
function getPath(index: number, size: number): { start: Point; end: Point } {
  // Spreads the dots evenly over the circle: index 15 of 60 is a quarter turn, which lies at the
  // bottom because y grows downward on screen.
  const angle = (index / COUNT) * 2 * Math.PI;
  const radius = size / 2;
  const at = (distance: number): Point => ({
    x: radius + distance * Math.cos(angle),
    y: radius + distance * Math.sin(angle),
  });
  // For a size of 100 the radius is 50, so a dot starts 50 from the centre and ends between 100
  // and 150.
  return { start: at(radius), end: at(radius * (2 + Math.random())) };
}

interface SparkleProps {
  color: string;
  ground: string;
  path: ReturnType<typeof getPath>;
  progress: SharedValue<number>;
}

const Sparkle = memo(function Sparkle({ color, ground, path: { start, end }, progress }: SparkleProps) {
  // Reads the shared value inside the style, so the dots move without React rendering again. The
  // easing is fast at first: the share reaches 0.8, where fading begins, after roughly 620 of the
  // 1500 ms. Half a dot is taken off to centre it on its path.
  const motion = useAnimatedStyle(() => {
    const share = progress.get();
    return {
      opacity: interpolate(share, [0, 0.1, 0.8, 1], [0, 1, 1, 0], 'clamp'),
      transform: [
        { translateX: interpolate(share, [0, 1], [start.x, end.x]) - DOT / 2 },
        { translateY: interpolate(share, [0, 1], [start.y, end.y]) - DOT / 2 },
        { scale: interpolate(share, [0, 0.1], [0, 1], 'clamp') },
      ],
    };
  });
  return (
    <Animated.View style={[styles.dot, { backgroundColor: color, boxShadow: `0 0 4px ${color}` }, motion]}>
      <View style={[styles.heart, { backgroundColor: ground + HexOpacity.percent90 }]} />
    </Animated.View>
  );
});

interface RingCelebrationProps {
  ringSize: number;
  ringColor: string;
  onAnimationComplete: () => void;
}

/** Sparkles that burst from a ring which has closed. */
export function RingCelebration({ ringSize, ringColor, onAnimationComplete }: RingCelebrationProps) {
  const { background } = useTheme().colors;
  // The initializer runs once. Computing the paths on each render would draw new random ends and
  // make the dots jump.
  const [paths] = useState(() => Array.from({ length: COUNT }, (_, index) => getPath(index, ringSize)));
  const progress = useSharedValue(0);
  useEffect(() => {
    successHaptic();
    progress.set(withTiming(1, { duration: BURST_MS, easing: Easing.out(Easing.cubic) }));
  }, [progress]);
  // Kept apart from the burst, so that a new callback restarts only this timer and not the haptic
  // and the animation. A caller that passes a new function on each render keeps putting off the
  // end.
  useEffect(() => {
    const timer = setTimeout(onAnimationComplete, DONE_MS);
    return () => clearTimeout(timer);
  }, [onAnimationComplete]);
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.burst, { height: ringSize, width: ringSize }]}
      testID="ringCelebration">
      {paths.map((path, index) => (
        <Sparkle color={ringColor} ground={background.primary} key={index} path={path} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  burst: { position: 'absolute' },
  dot: {
    alignItems: 'center',
    borderRadius: DOT / 2,
    height: DOT,
    justifyContent: 'center',
    position: 'absolute',
    width: DOT,
  },
  heart: { borderRadius: DOT / 4, height: DOT / 2, width: DOT / 2 },
});
