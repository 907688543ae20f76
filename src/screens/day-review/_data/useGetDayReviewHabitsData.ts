/*
 * Gathers a day's habits, those of the day before for comparison, and the history of the metrics
 * these habits use.
 */
import { useEffect, useMemo } from 'react';

import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import {
  useHabitProgressForDay,
  useHabitProgressQuery,
  useSetEarliestHabitHistoryDateToLoad,
} from '@/data/habit-targets/habitHistoryHooks';
import { useMetricHistoryForDate } from '@/data/trends/useMetricHistoryForDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

export interface DayReviewHabitsData {
  habits: ReturnType<typeof useHabitProgressQuery>;
  previousDayAttainments: readonly HabitAttainment[] | null;
  /** The seven days that end with this one. */
  historyByMetric: ReturnType<typeof useMetricHistoryForDate>;
}

/** How the habits of a "yyyy-MM-dd" day went. */
export function useGetDayReviewHabitsData(date: string): DayReviewHabitsData {
  const previousDay = shiftClientDate(date, -1);
  const setEarliestDateToLoad = useSetEarliestHabitHistoryDateToLoad();
  // The history has to reach back one day further than the one shown. This runs after the render,
  // so the previous day may still be null at first.
  useEffect(() => setEarliestDateToLoad(previousDay), [previousDay, setEarliestDateToLoad]);
  const habits = useHabitProgressQuery(date);
  const attainments = habits.data;
  const previousDayAttainments = useHabitProgressForDay(previousDay);
  // Empty until the habits have loaded; memoized so that the history hook gets the same list while
  // the data is the same.
  const metrics = useMemo(() => (attainments ?? []).map(({ metric }) => metric), [attainments]);
  const historyByMetric = useMetricHistoryForDate(metrics, date);
  // Keeps one object while its three parts are unchanged, which the memoized `DayReviewRenderer`
  // relies on to skip renders.
  return useMemo(
    () => ({ habits, previousDayAttainments, historyByMetric }),
    [habits, previousDayAttainments, historyByMetric],
  );
}
