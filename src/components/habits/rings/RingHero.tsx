/*
 * Looks up the habits of a day and draws the first three as nested rings. RingHero checks that
 * there are enough and lays them out, and RingLayer turns each habit into the props of a
 * SingleRing. With fewer than three nothing is drawn and an error is logged.
 */
import { useEffect } from 'react';

import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { getComparableValue, isDiscreteTarget, isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';

import { ConcentricRings } from './ConcentricRings';
import { DEFAULT_RINGS_SIZE, layOutRings } from './ringLayout';
import { SingleRing } from './SingleRing';

interface RingLayerProps {
  target: HabitAttainment;
  size: number;
  strokeWidth: number;
}

/**
 * In the light theme the track is a faint form of the colour that the first lap has: the first
 * ring colour for a limit, the second for other habits. In the dark theme it is left undefined, so
 * the ring chooses its own.
 */
function RingLayer({ target, size, strokeWidth }: RingLayerProps) {
  const { metric, goal } = target;
  const { colors, dark } = useTheme();
  const ringColors = colors.ringColors[metric] ?? colors.ringColors.default;
  const isReversed = isLimitTarget(metric);
  return (
    <SingleRing
      actual={getComparableValue(target)}
      goal={goal}
      isDiscrete={isDiscreteTarget(metric)}
      isReversed={isReversed}
      ringColors={ringColors}
      size={size}
      strokeWidth={strokeWidth}
      trackColor={dark ? undefined : ringColors[isReversed ? 0 : 1] + HexOpacity.percent22}
    />
  );
}

/**
 * The length is also the number of habits that are needed and drawn; the words themselves only go
 * into the keys.
 */
const POSITIONS = ['outer', 'middle', 'inner'];

/** The three habits of a "yyyy-MM-dd" day. It needs all three: look before you place it. */
export function RingHero({ date, size = DEFAULT_RINGS_SIZE }: { date: string; size?: number }) {
  const habits = useHabitProgressForDay(date);
  // A missing list counts as incomplete just as a short one does, so mounting before the habits
  // are there logs the error too.
  const isComplete = !!habits && habits.length >= POSITIONS.length;
  // In an effect, so that it logs when the date or the completeness changes and not on every
  // render.
  useEffect(() => {
    if (!isComplete) logger.error('[RingHero] Expected 3 targets for date', { date });
  }, [date, isComplete]);
  if (!isComplete) return null;
  const { sizes, strokeWidth } = layOutRings(size);
  return (
    <ConcentricRings size={size}>
      {habits.slice(0, POSITIONS.length).map((habit, index) => (
        <RingLayer
          key={`${date} ${habit.metric} ${POSITIONS[index]}`}
          size={sizes[index] ?? 0}
          strokeWidth={strokeWidth}
          target={habit}
        />
      ))}
    </ConcentricRings>
  );
}
