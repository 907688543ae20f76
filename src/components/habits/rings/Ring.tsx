import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

import { DEFAULT_STROKE_WIDTH } from './ringLayout';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
/** Less than this is not drawn: round ends would show a dot where nothing is done yet. */
const PROGRESS_EPSILON = 0.001;
/** Round ends that are nearer, in widths of the stroke, would close a ring whose goal is not reached. */
const LEAST_GAP = 1.3;
/** How wide the edge is that sets the end of a further lap off from the ring below, as a share of its stroke. */
const EDGE_SHARE = 0.25;

export type RingColors = readonly [string, string];

interface RingProps {
  /** 1 is a full ring, 2 a second lap on top of it. */
  progress: number;
  ringColors: RingColors;
  size: number;
  strokeWidth?: number;
  /** Stands at two laps until something is used up. */
  isLimitTarget?: boolean;
  trackColor?: string;
  /** Without it the ring jumps to its progress. */
  durationMs?: number;
  onProgressComplete?: () => void;
}

function firstLap(progress: number): number {
  'worklet';
  return Math.min(progress, 1);
}

/** What lies on top of the full ring. A whole number of laps, two or more, is a whole one. */
function overflowLap(progress: number): number {
  'worklet';
  if (progress <= 1) return 0;
  if (progress >= 2 && Math.abs(progress - Math.round(progress)) < PROGRESS_EPSILON) return 1;
  return progress - Math.floor(progress);
}

interface Shape {
  progress: SharedValue<number>;
  size: number;
  strokeWidth: number;
}

interface LapProps extends Shape {
  lapOf: (progress: number) => number;
  color: string;
}

function Lap({ progress, lapOf, color, size, strokeWidth }: LapProps) {
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const animatedProps = useAnimatedProps(() => {
    const done = lapOf(progress.value);
    const fraction = done < 1 ? Math.min(done, 1 - (LEAST_GAP * strokeWidth) / length) : done;
    return {
      strokeDashoffset: length * (1 - fraction),
      strokeOpacity: fraction > PROGRESS_EPSILON ? 1 : 0,
    };
  });
  return (
    <AnimatedCircle
      animatedProps={animatedProps}
      cx={size / 2}
      cy={size / 2}
      fill="none"
      r={radius}
      stroke={color}
      strokeDasharray={[length, length]}
      strokeLinecap="round"
      strokeWidth={strokeWidth}
      transform={`rotate(-90 ${size / 2} ${size / 2})`}
    />
  );
}

/** The round end of a lap on top of a full ring, or what lies a little ahead of it. */
function LapEnd({
  progress,
  color,
  size,
  strokeWidth,
  ahead = 0,
}: Shape & { color: string; ahead?: number }) {
  const radius = (size - strokeWidth) / 2;
  const animatedProps = useAnimatedProps(() => {
    const angle = 2 * Math.PI * progress.value + ahead / radius;
    return {
      cx: size / 2 + radius * Math.sin(angle),
      cy: size / 2 - radius * Math.cos(angle),
      fillOpacity: progress.value > 1 + PROGRESS_EPSILON ? 1 : 0,
    };
  });
  return <AnimatedCircle animatedProps={animatedProps} fill={color} r={strokeWidth / 2} />;
}

/** A ring that fills from the top, clockwise, and goes on beyond its goal. */
export function Ring({
  progress,
  ringColors: [first, second],
  size,
  strokeWidth = DEFAULT_STROKE_WIDTH,
  isLimitTarget = false,
  trackColor,
  durationMs = 0,
  onProgressComplete,
}: RingProps) {
  const { colors, dark } = useTheme();
  const drawn = useSharedValue(durationMs ? 0 : progress);
  useEffect(() => {
    drawn.set(
      withTiming(progress, { duration: durationMs, easing: Easing.out(Easing.cubic) }, (isDone) => {
        'worklet';
        if (isDone && onProgressComplete) scheduleOnRN(onProgressComplete);
      }),
    );
  }, [drawn, progress, durationMs, onProgressComplete]);
  if (size <= strokeWidth) return null;
  const shape = { progress: drawn, size, strokeWidth };
  const defaultTrack = dark ? second + HexOpacity.percent30 : first + HexOpacity.percent32;
  return (
    <View pointerEvents="none" style={[styles.ring, { height: size, width: size }]}>
      <Svg height={size} width={size}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          fill="none"
          r={(size - strokeWidth) / 2}
          stroke={trackColor ?? defaultTrack}
          strokeWidth={strokeWidth}
        />
        <Lap {...shape} color={isLimitTarget ? first : second} lapOf={firstLap} />
        {isLimitTarget ? (
          <Lap {...shape} color={second} lapOf={overflowLap} />
        ) : (
          <>
            <LapEnd {...shape} ahead={strokeWidth * EDGE_SHARE} color={colors.background.primary} />
            <LapEnd {...shape} color={second} />
          </>
        )}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute' } });
