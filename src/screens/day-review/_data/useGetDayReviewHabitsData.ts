import { useEffect, useMemo, useRef } from 'react';

import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import {
  useHabitProgressForDay,
  useSetEarliestHabitHistoryDateToLoad,
} from '@/data/habit-targets/habitHistoryHooks';
import { useMetricHistoryForDate } from '@/data/trends/useMetricHistoryForDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

export interface DayReviewHabitsData {
  /** Null until they are known. */
  attainments: readonly HabitAttainment[] | null;
  previousDayAttainments: readonly HabitAttainment[] | null;
  /** The seven days that end with this one. */
  historyByMetric: ReturnType<typeof useMetricHistoryForDate>['history'];
}

/** How the habits of a "yyyy-MM-dd" day went. */
export function useGetDayReviewHabitsData(date: string): DayReviewHabitsData {
  const previousDay = shiftClientDate(date, -1);
  const setEarliestDateToLoad = useSetEarliestHabitHistoryDateToLoad();
  useEffect(() => setEarliestDateToLoad(previousDay), [previousDay, setEarliestDateToLoad]);
  const attainments = useHabitProgressForDay(date);
  const previousDayAttainments = useHabitProgressForDay(previousDay);
  const metrics = useMemo(() => (attainments ?? []).map(({ metric }) => metric), [attainments]);
  const { history, refetchHistory } = useMetricHistoryForDate(metrics, date);
  // A habit that has moved on has another history, too. The first one comes by itself.
  const known = useRef(attainments);
  useEffect(() => {
    if (known.current && attainments && known.current !== attainments) refetchHistory().catch(() => {}); // it has been reported
    known.current = attainments;
  }, [attainments, refetchHistory]);
  return useMemo(
    () => ({ attainments, previousDayAttainments, historyByMetric: history }),
    [attainments, previousDayAttainments, history],
  );
}
