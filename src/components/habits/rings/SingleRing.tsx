import { DiscreteRing } from './DiscreteRing';
import { Ring, type RingColors } from './Ring';
import { limitProgress, plainProgress } from './ringLayout';

export interface HabitRingProps {
  actual: number;
  goal: number;
  ringColors: RingColors;
  /** Counted in whole units. */
  isDiscrete: boolean;
  /** Met by staying under the goal. */
  isReversed: boolean;
}

interface SingleRingProps extends HabitRingProps {
  size: number;
  strokeWidth?: number;
  /** Of what is not done yet. */
  trackColor?: string;
}

/** The ring of one habit. */
export function SingleRing({ actual, goal, isDiscrete, isReversed, trackColor, ...ring }: SingleRingProps) {
  if (isDiscrete) return <DiscreteRing {...ring} actual={actual} emptyColor={trackColor} goal={goal || 1} />;
  const progress = isReversed ? limitProgress({ actual, goal }) : plainProgress({ actual, goal });
  return <Ring {...ring} isLimitTarget={isReversed} progress={progress} trackColor={trackColor} />;
}
