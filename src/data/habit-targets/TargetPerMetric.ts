/*
 * Turns the backend's lists of habit targets and recommendations into records by metric, for
 * lookup without a search. If a metric comes twice, the last entry counts.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';

import type { getTargetRecommendationsQuery } from './getTargetRecommendationsQuery';
import { type HabitTarget, RECOMMENDED_TARGET_MAPPING } from './habitMetrics';

export type TargetPerMetric = Partial<Record<SupportedTargetMetricType, number>>;
export type HabitTargetRecommendation = Awaited<ReturnType<typeof getTargetRecommendationsQuery>>[number];

/**
 * Metrics without a target are absent, so a lookup can give undefined. The recommendations below
 * start from a full mapping instead.
 */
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
