import { useMemo } from 'react';

import { parseHabitTargets, type TargetPerMetric } from './TargetPerMetric';
import { useHabits } from './useHabits';

/** The targets of the day's habits by their metrics. Without a choice those of today's three loops. */
export function useHabitConfigs(options?: Parameters<typeof useHabits>[0]) {
  const { data, ...query } = useHabits(options);
  const configurations = useMemo<TargetPerMetric | undefined>(() => data && parseHabitTargets(data), [data]);
  return { ...query, data: configurations };
}
