/*
 * Draws a ring with a grey track, a coloured arc over it and the children in the middle. A new
 * score starts an effect that animates a shared fraction from its present value to the new one.
 * The arc follows that fraction through its dash offset, so the movement needs no React render.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const FILL_MS = 1000;

interface ScoreRingProps {
  /** From 0 to 100. */
  score: number | null;
  color: string;
  size: number;
  strokeWidth: number;
  /** Stands in the middle. */
  children: ReactNode;
}

/** Fills to the left from the top, as far as the score goes. */
export function ScoreRing({ score, color, size, strokeWidth, children }: ScoreRingProps) {
  const { tertiary } = useTheme().colors.background;
  // A stroke lies half outside its path, so the radius gives up half a stroke width on each side
  // to stay within the box.
  const radius = (size - strokeWidth) / 2;
  // One dash covers the whole circle and the offset pulls it back. With size 100 and stroke 10 the
  // radius is 45 and the length about 283, so a score of 75 leaves an offset of about 71, a
  // quarter of the ring open.
  const length = 2 * Math.PI * radius;
  const shape = { cx: size / 2, cy: size / 2, fill: 'none', r: radius, strokeWidth };
  const filled = useSharedValue(0);
  useEffect(() => {
    // No score counts as 0, and the clamp keeps the fraction between 0 and 1: 120 fills the ring
    // exactly once.
    filled.set(withTiming(Math.min(100, Math.max(0, score ?? 0)) / 100, { duration: FILL_MS }));
  }, [filled, score]);
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - filled.get()) }));
  return (
    <View style={[styles.ring, { height: size, width: size }]}>
      <Svg aria-hidden height={size} style={styles.drawing} width={size}>
        <Circle {...shape} stroke={tertiary} />
        <AnimatedCircle
          {...shape}
          animatedProps={animatedProps}
          stroke={color}
          strokeDasharray={length}
          strokeLinecap="round"
        />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  // A circle begins on the right and runs clockwise.
  drawing: { position: 'absolute', transform: [{ scaleX: -1 }, { rotate: '-90deg' }] },
});
