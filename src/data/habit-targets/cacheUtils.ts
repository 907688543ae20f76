import { queryClient } from '@/data/backend/queryClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import type { getTargetRecommendationsQuery } from './getTargetRecommendationsQuery';
import type { PagedHabitHistory } from './habitHistory';
import { type HabitTarget, RECOMMENDED_TARGET_MAPPING } from './habitMetrics';
import { habitTargetKeys } from './habitTargetKeys';

export type TargetPerMetric = Partial<Record<SupportedTargetMetricType, number>>;
export type HabitTargetRecommendation = Awaited<ReturnType<typeof getTargetRecommendationsQuery>>[number];

export const parseHabitTargets = (targets: readonly HabitTarget[]): TargetPerMetric =>
  Object.fromEntries(targets.map(({ metricType, targetValue }) => [metricType, targetValue]));

/** What the backend recommends, over the targets that suit most members. */
export const parseHabitRecommendations = (
  recommendations: readonly HabitTargetRecommendation[],
): Record<SupportedTargetMetricType, number> => ({
  ...RECOMMENDED_TARGET_MAPPING,
  ...Object.fromEntries(
    recommendations.map(({ metricType, recommendation }) => [metricType, recommendation]),
  ),
});

export const getCachedHabitTargets = (date = getTodaysDateFormatted(), includeAll = false) =>
  queryClient.getQueryData<HabitTarget[]>(habitTargetKeys.targets(date, includeAll));

/** The day's habit loops with their targets, in the backend's order. Empty while they are not known. */
export const getCachedHabitConfigurations = (date?: string): TargetPerMetric =>
  parseHabitTargets(getCachedHabitTargets(date) ?? []);

export const getCachedHabitRecommendations = () =>
  queryClient.getQueryData<HabitTargetRecommendation[]>(habitTargetKeys.recommendations());

export const getCachedParsedRecommendations = () =>
  parseHabitRecommendations(getCachedHabitRecommendations() ?? []);

const invalidate = (queryKey: string[]): void => void queryClient.invalidateQueries({ queryKey });

/** All that is known of habits, history and recommendations too. */
export const invalidateHabitTargets = (): void => invalidate(habitTargetKeys.all);
export const invalidateHabitRecommendations = (): void => invalidate(habitTargetKeys.recommendations());
export const invalidateHabitTargetsForDate = (date: string): void =>
  invalidate(habitTargetKeys.targetsOfDay(date));

/** Loads the history anew, from the page that ends today on. That one stays until then: a start without a network needs it. */
export function refetchHabitHistory(): void {
  queryClient.setQueryData<PagedHabitHistory>(
    habitTargetKeys.history(),
    (history) => history && { pages: history.pages.slice(0, 1), pageParams: history.pageParams.slice(0, 1) },
  );
  invalidate(habitTargetKeys.history());
}
