/*
 * Plays a burst of confetti over its parent. Random throws are worked out once per trigger, and
 * each particle then runs a single progress value from 0 to 1 from which its position, turn, size
 * and opacity are derived. A new trigger changes the React keys, so the old particles unmount and
 * fresh ones start from 0.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

import { Layout } from '@/constants/Layout';
import { useTheme } from '@/design-system/theme/useTheme';

const PARTICLES = 70;
/**
 * The side of the square in which the shapes are drawn. Particles keep this layout size and reach
 * their own size by scaling.
 */
const BOX = 32;
const RUN_MS = 3200;
/**
 * The last particle is done at most 3700 ms after the start, this delay plus RUN_MS.
 */
const LONGEST_DELAY_MS = 500;
const HEIGHT = Layout.screen.height;
const GREENS = [50, 75, 100, 200, 300, 600, 700, 800, 900] as const;
/** The brand's two bars. */
const SHAPES = [
  'M 15.0801 7.95874 L 9.20947 9.66322 V 24.0189 C 9.22236 24.0283 9.22758 24.032 9.24047 24.0414 L 15.1111 22.3368 V 7.98125 C 15.0981 7.97182 15.093 7.96817 15.0801 7.95874 Z',
  'M 16.8887 24.0189 V 17.3829 L 22.7592 15.6782 L 22.7901 15.7007 V 22.3369 L 16.9197 24.0414 L 16.8887 24.0189 Z',
];

interface Particle {
  /** How far it flies, before it falls. */
  x: number;
  /**
   * Negative values go up, and most throws do.
   */
  y: number;
  /**
   * Weighted by the square of the progress, so it hardly counts at first and wins at the end.
   */
  gravity: number;
  /** In radians. */
  rotation: number;
  color: string;
  size: number;
  delay: number;
}

/**
 * Picks a random direction and a reach from 0.3 to 1, then shifts the throw upwards by 0.7. With a
 * HEIGHT of 800, angle 0 and reach 1, x is 360 and y is -448. With a gravity of 640 that particle
 * peaks about 78 above the middle at progress 0.35 and ends 192 below it. The turn is at most one
 * and a half rounds either way.
 */
function throwParticle(colors: readonly string[]): Particle {
  const angle = Math.random() * 2 * Math.PI;
  const reach = 0.3 + Math.random() * 0.7;
  return {
    x: Math.cos(angle) * reach * 0.45 * HEIGHT,
    y: (Math.sin(angle) * reach - 0.7) * 0.8 * HEIGHT,
    gravity: HEIGHT * (0.6 + Math.random() * 0.5),
    rotation: ((Math.random() * 1080 - 540) * Math.PI) / 180,
    color: colors[Math.floor(Math.random() * colors.length)] ?? 'white',
    size: 16 + Math.random() * 14,
    delay: Math.random() * LONGEST_DELAY_MS,
  };
}

function ConfettiParticle({ color, delay, gravity, rotation, size, x, y }: Particle) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const timing = { duration: RUN_MS, easing: Easing.out(Easing.cubic) };
    progress.set(withDelay(delay, withTiming(1, timing)));
  }, [delay, progress]);
  // The scale pops past full size and then shrinks: a size of 24 gives 0.75, so it reaches 0.9 at
  // progress 0.1 and ends at 0.15. Opacity fades from 0.6 on, so particles are invisible by the
  // time they stop.
  const flight = useAnimatedStyle(() => {
    const p = progress.get();
    return {
      opacity: interpolate(p, [0, 0.05, 0.6, 1], [0, 1, 1, 0]),
      transform: [
        { translateX: x * p },
        { translateY: y * p + gravity * p * p },
        { rotate: `${rotation * p}rad` },
        { scale: (size / BOX) * interpolate(p, [0, 0.1, 0.5, 1], [0, 1.2, 1, 0.2]) },
      ],
    };
  });
  return (
    <Animated.View style={[styles.particle, flight]}>
      <Svg height={BOX} width={BOX}>
        {SHAPES.map((shape) => (
          <Path d={shape} fill={color} key={shape} />
        ))}
      </Svg>
    </Animated.View>
  );
}

/** Throws confetti from the middle of its parent, and again at each new trigger. Touches pass through it. */
export function TideraConfetti({ trigger = 0 }: { trigger?: number }) {
  const { colors, dangerouslyUsePaletteColors: palette } = useTheme();
  // Holds the particles back until the overlay has been laid out, because their animation starts
  // as soon as they mount.
  const [isMeasured, setIsMeasured] = useState(false);
  const particles = useMemo(() => {
    const choice = [...GREENS.map((shade) => palette.green[shade]), colors.white];
    return Array.from({ length: PARTICLES }, (_, index) => ({
      ...throwParticle(choice),
      id: `${trigger} ${index}`,
    }));
  }, [colors.white, palette.green, trigger]);
  return (
    <View
      aria-hidden
      onLayout={() => setIsMeasured(true)}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.overlay]}>
      {isMeasured && particles.map(({ id, ...particle }) => <ConfettiParticle key={id} {...particle} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { overflow: 'hidden' },
  particle: {
    height: BOX,
    left: '50%',
    marginLeft: -BOX / 2,
    marginTop: -BOX / 2,
    position: 'absolute',
    top: '50%',
    width: BOX,
  },
});
