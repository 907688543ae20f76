import { roundToDecimals } from '@/lib/roundToDecimals';

import type { HabitAttainment } from './habitHistory';
import { isLimitTarget, isTargetComplete } from './habitMetrics';

/**
 * The value to show beside its goal, rounded as everywhere else. Only where that would reach a goal that isn't reached is
 * it rounded down: "25 of 25 g" would look reached at 24.7 g.
 */
export function getShownActual(attainment: HabitAttainment): number {
  const { actual, goal, metric } = attainment;
  if (isLimitTarget(metric) || isTargetComplete(attainment)) return actual;
  switch (metric) {
    // Neither reached nor missed.
    case 'energy_balance':
    // Durations are always cut to whole minutes.
    case 'exercise_duration':
    case 'mindful_minutes':
    case 'sleep_duration':
      return actual;
    case 'strenuous_workouts':
    case 'water_intake':
      return roundBelow(goal, actual, 1);
    default:
      return roundBelow(goal, actual, 0);
  }
}

function roundBelow(goal: number, value: number, decimals: number): number {
  const rounded = roundToDecimals(value, decimals);
  return rounded < goal ? rounded : roundToDecimals(rounded - 10 ** -decimals, decimals);
}
