/*
 * Gives views a target to propose for each metric, by laying the coach's values in the open draft
 * over the recommendations of the query, or over a fixed mapping while that has no data.
 */
import { useMemo } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { getCachedParsedRecommendations } from '../cachedHabits';
import { RECOMMENDED_TARGET_MAPPING } from '../habitMetrics';
import { useHabitRecommendations } from '../useHabitRecommendations';
import { selectCoachProvidedValues, useHabitsConfigDraftStore } from './store';

export const getDefaultRecommendations = getCachedParsedRecommendations;

/** The recommended target of every metric: a coach's before the backend's. */
export function useMergedHabitRecommendations(): Record<SupportedTargetMetricType, number> {
  const { data = RECOMMENDED_TARGET_MAPPING } = useHabitRecommendations();
  const coachProvidedValues = useHabitsConfigDraftStore(selectCoachProvidedValues);
  // The later spread wins: 8000 steps in `data` and 9000 from the coach give 9000. Without a draft
  // the selector returns one constant object, so the memo holds.
  return useMemo(() => ({ ...data, ...coachProvidedValues }), [data, coachProvidedValues]);
}
