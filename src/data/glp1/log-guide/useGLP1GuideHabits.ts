import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';

import { useValuesForMetrics } from '@/data/day-metrics/useValuesForMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';

import { GLP1_GUIDE_HABIT_METRICS, type GLP1GuideHabit, glp1GuideHabitsFromTargets } from './glp1GuideHabits';

/** Gives the "yyyy-MM-dd" day's habits as they are when asked, for what happens after a save. */
export function useGLP1GuideHabits(date: string): () => GLP1GuideHabit[] {
  const { data: targets } = useHabits({ date, includeAll: true });
  const values = useValuesForMetrics(GLP1_GUIDE_HABIT_METRICS, date);
  const habits = useMemo(() => glp1GuideHabitsFromTargets(targets, values), [targets, values]);
  const latest = useRef(habits);
  useLayoutEffect(() => {
    latest.current = habits;
  }, [habits]);
  return useCallback(() => latest.current, []);
}
