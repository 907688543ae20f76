/*
 * Builds the list of sections that My Data shows, each with its title, its action and its rows.
 * The metrics, macros, targets and handlers come from the caller; whether there is a health score
 * and whether recommendations are enabled is asked here. The habit rows are sorted and grouped by
 * a plain function, and the whole list is memoized, so it is rebuilt only when one of these inputs
 * changes.
 */
import { useMemo } from 'react';

import type { TrendMetric } from '@/data/gql/enums';
import { type HabitTarget, hasRing, MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';
import { useGetLatestLabResultsScore } from '@/data/health-score/useGetLabResultsScore';
import { useRecommendationsEnabled } from '@/data/recommendations/recommendationFlags';
import { getMetricForType } from '@/data/trends/metricKeys';
import type { Macros } from '@/lib/macros/Macros';

import type { MetricTrendsItem } from './useMetricsData';
import type { MyDataNavigation } from './useMyDataNavigation';

export type MyDataRow =
  | MetricTrendsItem
  | { type: 'subheader'; label: string }
  | { type: 'macros'; macros: Macros | null }
  /** The section draws its own card. */
  | { type: 'todayDaySummary' };

export interface MyDataSection {
  /**
   * The search filters the rows of 'data' sections and treats the other types as a whole. A new
   * type also needs an entry in its keywords and in its finders.
   */
  type: 'myHealth' | 'recommendations' | 'nutrition' | 'labResults' | 'data';
  title: string;
  action: { title: string; onPress?: () => void };
  data: MyDataRow[];
}

/** The rows of the member's habits, the most important first; in two groups when there are more than three. */
export function getHabitRows(
  rows: readonly MetricTrendsItem[],
  habitMetrics: readonly TrendMetric[],
  targets: readonly HabitTarget[] = [],
): MyDataRow[] {
  // Keyed by metric, because the rows know nothing of target types. When two targets share a
  // metric, the later one sets the priority.
  const priorities = new Map(
    targets.map(({ metricType, priority }) => [getMetricForType(metricType), priority ?? Infinity]),
  );
  // A habit without a target, or whose target has no priority, goes to the end.
  const priorityOf = ({ metric }: MetricTrendsItem) => priorities.get(metric) ?? Infinity;
  const sorted = rows
    .filter(({ metric }) => habitMetrics.includes(metric))
    .toSorted((one, other) => {
      const [first, second] = [priorityOf(one), priorityOf(other)];
      // Two habits without priority would give Infinity - Infinity, which is NaN and no valid
      // order. As a tie they keep the order of the rows, since the sort is stable.
      return first === second ? 0 : first - second;
    });
  // The number of targets decides, not the number of rows: four targets make groups even if only
  // two of them have a row.
  if (targets.length <= MOST_HABIT_LOOPS) return sorted;
  // An empty group gives nothing, so no heading stands without habits below it.
  const group = (label: string, members: MetricTrendsItem[]): MyDataRow[] =>
    members.length ? [{ type: 'subheader', label }, ...members] : [];
  // Both filters run over the sorted list, so each group keeps the order of priority. Rows without
  // priority are judged as Infinity.
  return [
    ...group(
      'Primary',
      sorted.filter((row) => hasRing(priorityOf(row))),
    ),
    ...group(
      'Secondary',
      sorted.filter((row) => !hasRing(priorityOf(row))),
    ),
  ];
}

interface SectionsInput {
  allMetricData: MetricTrendsItem[];
  habitMetricNames: TrendMetric[];
  macros: Macros | null;
  targetsForToday?: readonly HabitTarget[];
  navigationHandlers: MyDataNavigation;
}

/** What My Data shows, in its order. */
export function useMyDataSections({
  allMetricData,
  habitMetricNames,
  macros,
  targetsForToday,
  navigationHandlers,
}: SectionsInput): MyDataSection[] {
  const { data: healthScore, isLoading, isLoadingError } = useGetLatestLabResultsScore();
  // It keeps its place while nobody knows whether there is a score.
  const hasHealthScore = isLoading || isLoadingError || !!healthScore?.overallScore;
  const hasRecommendations = useRecommendationsEnabled();
  return useMemo(() => {
    const {
      onSearchAllLogsPress,
      onSeeHabits,
      onSeeHealthScores,
      onSeeLabs,
      onSeeNutrition,
      onSeeRecommendations,
    } = navigationHandlers;
    // These sections hold one placeholder row, which gives the list something to render where the
    // section's card belongs.
    const summary = (
      type: 'myHealth' | 'recommendations' | 'labResults',
      title: string,
      action: MyDataSection['action'],
    ): MyDataSection => ({ type, title, action, data: [{ type: 'todayDaySummary' }] });
    const myHealthSection = summary('myHealth', 'My Health', {
      title: 'See Details',
      onPress: onSeeHealthScores,
    });
    const recommendationsSection = summary('recommendations', 'Recommendations', {
      title: 'See All',
      onPress: onSeeRecommendations,
    });
    const labResultsSection = summary('labResults', 'My Lab Results', {
      title: 'See All Results',
      onPress: onSeeLabs,
    });
    // The row is there even while the macros are null, so the section does not come and go with
    // loading.
    const nutritionData: MyDataSection = {
      type: 'nutrition',
      title: 'My Nutrition',
      action: { title: 'See Breakdown', onPress: onSeeNutrition },
      data: [{ type: 'macros', macros }],
    };
    const habitData: MyDataSection = {
      type: 'data',
      title: 'My Habits',
      action: { title: 'See Program', onPress: onSeeHabits },
      data: getHabitRows(allMetricData, habitMetricNames, targetsForToday),
    };
    const allData: MyDataSection = {
      type: 'data',
      title: 'All Data',
      action: { title: 'Search All Logs', onPress: onSearchAllLogsPress },
      data: allMetricData,
    };
    // The order here is the order on the screen. Nutrition, lab results and All Data are always
    // present, the last even without rows; My Habits is left out when it has none.
    return [
      ...(hasHealthScore ? [myHealthSection] : []),
      ...(hasRecommendations ? [recommendationsSection] : []),
      nutritionData,
      labResultsSection,
      ...(habitData.data.length ? [habitData] : []),
      allData,
    ];
  }, [
    allMetricData,
    habitMetricNames,
    hasHealthScore,
    hasRecommendations,
    macros,
    navigationHandlers,
    targetsForToday,
  ]);
}
