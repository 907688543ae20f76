/*
 * Lets components read habits, streaks and past targets by day from one shared history store. The
 * hooks select from that store and derive what a view needs; `useHabitProgressQuery` also starts
 * loading when its day isn't there yet or changes. Throughout, a missing value means that the day
 * is not known, while an empty list means that it is known to have no habits.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { useEffect, useMemo } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { logger } from '@/lib/instrumentation/logger';

import { loadHabitHistoryUntil, refetchHabitHistory } from './cachedHabits';
import type { HabitAttainment } from './habitHistory';
import { byDisplayOrder, isAvailableTarget, MOST_HABIT_LOOPS } from './habitMetrics';
import { useHabitHistoryStore } from './useHabitHistoryStore';

type Metric = SupportedTargetMetricType;
type Day = string | null;

/**
 * One shared array, so that the selector returns the same reference on each read. A new `[]` every
 * time would look like a changed value and cause needless renders.
 */
const NO_HABITS: readonly HabitAttainment[] = [];

const useProgress = (day: Day) =>
  useHabitHistoryStore(({ habitProgressByDay, isWhole }) => {
    if (!day) return undefined;
    // Once the whole history is loaded, a past day without an entry had no habits. Today is
    // excluded, since history loaded on an earlier day says nothing of it.
    const isBeforeAll = isWhole && day < getTodaysDateFormatted();
    return habitProgressByDay.get(day) ?? (isBeforeAll ? NO_HABITS : undefined);
  });
const useStreaks = (day: Day) =>
  useHabitHistoryStore(({ habitStreakByDay }) => (day ? habitStreakByDay.get(day) : undefined));

/** The day's habits as members see them, or null while they are not loaded. */
export const useHabitProgressForDay = (day: Day) => useProgress(day) ?? null;

/**
 * An empty list is truthy, so a day known to have no habits counts as loaded. A null day counts as
 * loading.
 */
export const useIsHabitProgressLoadingForDay = (day: Day): boolean => !useProgress(day);

/** The day's habits with what became of loading them. */
export function useHabitProgressQuery(day: Day) {
  const data = useProgress(day);
  const hasFailed = useHabitHistoryStore((store) => store.hasFailed);
  useEffect(() => {
    // Runs after render and again when the day changes. A null day requests nothing.
    if (day) loadHabitHistoryUntil(day);
  }, [day]);
  // Data wins over a failure: if the day is already there, a failed load makes it neither pending
  // nor an error. The memo keeps the object's identity until the data or the failure flag changes.
  return useMemo(
    () => ({
      data,
      isPending: !data && !hasFailed,
      isLoadingError: !data && hasFailed,
      refetch: refetchHabitHistory,
    }),
    [data, hasFailed],
  );
}

/** Whether the day has all three habit loops. */
export const useHasHabitsConfiguredForDay = (day: Day): boolean =>
  useProgress(day)?.length === MOST_HABIT_LOOPS;

/** One habit on every day from the first to the last, null where it is not known. */
export function useHabitProgressForDates(metric: Metric, startDate: string, endDate: string) {
  const progress = useHabitHistoryStore(({ habitProgressByDay }) => habitProgressByDay);
  // The memo depends on the map's identity, so the store has to put a new map in place for changed
  // progress to show up here.
  return useMemo(() => {
    const [start, end] = [parseDate(startDate), parseDate(endDate)];
    const byDay = new Map<string, HabitAttainment | null>();
    if (start > end) {
      logger.error('[useHabitProgressForDates] Invalid date range:', {
        metric,
        startDate,
        endDate,
        parsedStartDate: start.toISOString(),
        parsedEndDate: end.toISOString(),
      });
      return byDay;
    }
    // Both ends are included: from a Monday to the Wednesday after it the difference is 2, so `i`
    // runs from 0 to 2 and three days are entered. Equal dates give one.
    for (let i = 0; i <= differenceInCalendarDays(end, start); i++) {
      const day = shiftClientDate(startDate, i);
      byDay.set(day, progress.get(day)?.find((habit) => habit.metric === metric) ?? null);
    }
    return byDay;
  }, [progress, metric, startDate, endDate]);
}

export const useHabitStreakValueForDay = (day: Day, metric: string | null): number => {
  const streaks = useStreaks(day);
  // Checked after `useStreaks`, because hooks must run in the same order on every render. A day
  // outside any stored streak gives 0 as well.
  if (!metric || !isAvailableTarget(metric)) return 0;
  return streaks?.find((streak) => streak.metric === metric)?.streakCount ?? 0;
};

export const useStreakType = (metric: Metric, day: string) =>
  useStreaks(day)?.find((streak) => streak.metric === metric)?.type ?? null;

/** The lengths of the streaks that end on the day, by metric, or null when none does. */
export function useStreakCountsForDay(day: string): ReadonlyMap<Metric, number> | null {
  const streaks = useStreaks(day);
  return useMemo(() => {
    const ended = (streaks ?? [])
      .filter(({ type }) => type === 'end')
      .toSorted((one, other) => byDisplayOrder(one.metric, other.metric));
    // A `Map` iterates in insertion order, so the sorting above is what gives callers the display
    // order.
    return ended.length ? new Map(ended.map(({ metric, streakCount }) => [metric, streakCount])) : null;
  }, [streaks]);
}

const metricsOf = (habits?: readonly HabitAttainment[]) => (habits ?? []).map(({ metric }) => metric);

/** Which habits begin on the day, and which end with it. */
export function useStreakIndicatorsForDay(day: string) {
  const before = useProgress(shiftClientDate(day, -1));
  const habits = useProgress(day);
  const after = useProgress(shiftClientDate(day, 1));
  const isToday = day === getTodaysDateFormatted();
  return useMemo(() => {
    const [previousMetrics, metrics, nextMetrics] = [before, habits, after].map(metricsOf) as [
      Metric[],
      Metric[],
      Metric[],
    ];
    // With steps on the day before and steps and sleep on this one, sleep is new. If the day
    // before has no habits or isn't known, nothing is called new, or else every habit would be.
    // Today drops nothing, as its next day is still to come.
    return {
      metrics,
      nextMetrics,
      newMetrics: previousMetrics.length ? metrics.filter((metric) => !previousMetrics.includes(metric)) : [],
      droppedMetrics: isToday ? [] : metrics.filter((metric) => !nextMetrics.includes(metric)),
    };
  }, [before, habits, after, isToday]);
}

/** The targets that the habit has had, the earliest first. */
export const useHabitConfigurationsForMetric = (metric: Metric | null) =>
  useHabitHistoryStore(({ configurationsByMetric }) =>
    metric ? configurationsByMetric.get(metric) : undefined,
  ) ?? null;

export const useSetEarliestHabitHistoryDateToLoad = () =>
  useHabitHistoryStore(({ setEarliestDateToLoad }) => setEarliestDateToLoad);
