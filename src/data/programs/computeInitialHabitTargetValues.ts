import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';

import type { CoachHabitRecommendation } from './CoachHabitRecommendation';
import { getHabitsForProgram, type ProgramDefinition } from './ProgramDefinition';

/**
 * The targets that a coach has set, of habits that this version of the app knows. Of two for one habit the later one
 * counts.
 */
export const getCoachTargets = (recommendations: readonly CoachHabitRecommendation[] = []): TargetPerMetric =>
  Object.fromEntries(
    recommendations.flatMap(({ metricType, recommendedTargetValue }) =>
      typeof recommendedTargetValue === 'number' && isAvailableTarget(metricType)
        ? [[metricType, recommendedTargetValue]]
        : [],
    ),
  );

/** The targets with which the habits of a program begin: a coach's before the recommended ones. */
export function computeInitialHabitTargetValues(
  definition: ProgramDefinition,
  recommended: TargetPerMetric,
  fromCoach: TargetPerMetric = {},
): TargetPerMetric {
  const targets: TargetPerMetric = {};
  for (const metric of getHabitsForProgram(definition)) {
    const target = fromCoach[metric] ?? recommended[metric];
    if (typeof target === 'number') targets[metric] = target;
  }
  return targets;
}
