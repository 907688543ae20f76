import type { NearestMinutes } from 'date-fns';
import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';

import type { UiStep } from '@/data/steps/useStepsInRange';

/** One number for each slot of a chart: phones count steps in shorter spans. */
export function sumSteps(
  steps: readonly UiStep[],
  nearestTo: NearestMinutes,
): { time: number; value: number }[] {
  const sums = new Map<number, number>();
  for (const { time, value } of steps) {
    const slot = roundToNearestMinutes(time, { nearestTo }).getTime();
    sums.set(slot, (sums.get(slot) ?? 0) + value);
  }
  return [...sums].map(([time, value]) => ({ time, value }));
}
