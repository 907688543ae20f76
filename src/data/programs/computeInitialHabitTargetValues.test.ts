/*
 * Checks that `getCoachTargets` leaves out a metric that the app does not know, even when it comes
 * with a number as its target.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { getCoachTargets } from './computeInitialHabitTargetValues';

test('a habit of a later version, recommended by a coach, does not get into a program', () => {
  // The cast gets a value from outside the enum past the type check.
  const unknown = 'cold_plunges' as SupportedTargetMetricType;
  const recommended = ['step_count' as const, unknown].map((metricType) => ({
    metricType,
    recommendedTargetValue: 3,
  }));
  expect(getCoachTargets(recommended)).toEqual({ step_count: 3 });
});
