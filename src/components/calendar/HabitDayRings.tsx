/*
 * Draws a day's habits as up to three concentric rings, the first habit outermost. A habit with a
 * discrete target becomes a ring of segments, any other a track with an arc over it. The same
 * tracks alone serve as the empty day, and pulsing as the loading one, so all three states take up
 * the same space.
 */
import { memo } from 'react';
import Animated from 'react-native-reanimated';
import { Circle, G, Path, Svg } from 'react-native-svg';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { limitProgress, plainProgress } from '@/components/habits/rings/ringLayout';
import { arcPath, segmentPath } from '@/components/habits/rings/segmentPath';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { getComparableValue, isDiscreteTarget, isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { usePulse } from '@/design-system/layout/usePulse';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

import { DAY_ITEM_SIZE } from './dayItemSizes';

/**
 * RingIndicators uses this too, as the height of its streak lines, so both change together.
 */
export const RING_STROKE_WIDTH = 3;
/** Of the outer, the middle and the inner ring. */
export const RING_SIZES = [DAY_ITEM_SIZE, DAY_ITEM_SIZE - 10, DAY_ITEM_SIZE - 20];

const center = DAY_ITEM_SIZE / 2;
/**
 * SVG centres a stroke on its radius, so half the stroke is taken off to keep the ring within
 * `size`. For a size of 36 the radius is 16.5, and the outer edge lies at 18.
 */
const shapeOf = (size: number) => ({
  center,
  radius: (size - RING_STROKE_WIDTH) / 2,
  strokeWidth: RING_STROKE_WIDTH,
});

/** On so small a ring the last tenth would look like a closed one. */
const ALMOST_DONE = 0.9;
/**
 * Only a reached goal closes the ring: 0.5 stays 0.5, 0.95 is drawn as 0.9, and 1.3 as 1.
 */
const drawnFraction = (progress: number) => (progress >= 1 ? 1 : Math.min(progress, ALMOST_DONE));

function Track({ size }: { size: number }) {
  const { ringBackground } = useTheme().colors;
  return (
    <Circle
      cx={center}
      cy={center}
      fill="none"
      r={shapeOf(size).radius}
      stroke={ringBackground}
      strokeWidth={RING_STROKE_WIDTH}
    />
  );
}

function HabitRing({ habit, size }: { habit: HabitAttainment; size: number }) {
  const { metric, goal } = habit;
  const actual = getComparableValue(habit);
  const theme = useTheme();
  const [first, second] = theme.colors.ringColors[metric] ?? theme.colors.ringColors.default;
  const shape = shapeOf(size);
  const line = { fill: 'none', strokeLinecap: 'round', strokeWidth: RING_STROKE_WIDTH } as const;

  if (isDiscreteTarget(metric)) {
    // A goal of 0 still gives one segment, so the ring does not vanish.
    const segments = goal || 1;
    const empty = theme.dark ? second + HexOpacity.percent30 : first + HexOpacity.percent32;
    // With a goal of 3 and 2 reached, segments 0 and 1 are filled and segment 2 is faint. Anything
    // beyond the goal adds no segment. The faint ones stand in for a track.
    return Array.from({ length: segments }, (_, index) => (
      <Path
        {...line}
        d={segmentPath(index, segments, shape)}
        key={index}
        stroke={index < actual ? second : empty}
      />
    ));
  }
  const isLimit = isLimitTarget(metric);
  // Only a limit can be exceeded. Its ring then takes the second ring colour instead of the
  // habit's primary one.
  const isOver = isLimit && actual > goal;
  const fraction = drawnFraction((isLimit ? limitProgress : plainProgress)({ actual, goal }));
  const color = isOver ? second : getHabitMetricPrimaryColor(metric, theme);
  // A full ring needs a circle, since an SVG arc that ends where it starts draws nothing. At the
  // other end, no progress still gets an arc of 0.1 degrees, which the round caps turn into a dot.
  return (
    <>
      <Track size={size} />
      {fraction === 1 ? (
        <Circle {...line} cx={center} cy={center} r={shape.radius} stroke={color} />
      ) : (
        <Path {...line} d={arcPath(-90, Math.max(0.1, fraction * 360), shape)} stroke={color} />
      )}
    </>
  );
}

/** A day's habits, one within the other. */
export const HabitDayRings = memo(function HabitDayRings({ habits }: { habits: readonly HabitAttainment[] }) {
  return (
    <Svg height={DAY_ITEM_SIZE} width={DAY_ITEM_SIZE}>
      {RING_SIZES.map((size, index) => {
        // Fewer than three habits leave the inner places empty, and a fourth is not drawn.
        const habit = habits[index];
        return <G key={size}>{habit && <HabitRing habit={habit} size={size} />}</G>;
      })}
    </Svg>
  );
});

/** A day without habits. */
export const EmptyRings = memo(function EmptyRings() {
  return (
    <Svg height={DAY_ITEM_SIZE} width={DAY_ITEM_SIZE}>
      {RING_SIZES.map((size) => (
        <Track key={size} size={size} />
      ))}
    </Svg>
  );
});

/** A day whose habits are still loading. */
export function HabitLoopSkeleton() {
  const style = usePulse({ opacity: 0.1 }, { opacity: 0.9 }, 1000);
  return (
    <Animated.View style={style}>
      <EmptyRings />
    </Animated.View>
  );
}
