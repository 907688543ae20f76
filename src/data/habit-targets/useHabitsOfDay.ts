import { useMemo } from 'react';

import type { HabitAttainment } from './habitHistory';
import { useHabitProgressForDay } from './habitHistoryHooks';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { useHabitProgressHistory } from './useHabitHistorySync';

const NONE: readonly HabitAttainment[] = [];

/** How the habits of a "yyyy-MM-dd" day went: none on a day before the member's history, and else as far as is known. */
export function useHabitsOfDay(day: string) {
  const known = useHabitProgressForDay(day);
  const hasLaterDays = useHabitHistoryStore(({ habitProgressByDay }) =>
    [...habitProgressByDay.keys()].some((other) => other > day),
  );
  // It is loaded elsewhere.
  const { hasNextPage, isError, isFetching, refetch } = useHabitProgressHistory({ enabled: false });
  const isBeforeHistory = !known && hasLaterDays && !hasNextPage;
  const hasFailed = !known && !isBeforeHistory && isError && !isFetching;
  return useMemo(
    () => ({
      data: known ?? NONE,
      isPending: !known && !isBeforeHistory && !hasFailed,
      isLoadingError: hasFailed,
      refetch,
    }),
    [hasFailed, isBeforeHistory, known, refetch],
  );
}
