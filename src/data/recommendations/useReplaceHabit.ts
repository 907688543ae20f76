import { useMutation } from '@tanstack/react-query';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useConfigureHabit } from '@/data/habit-targets/useConfigureHabit';
import { useHabits } from '@/data/habit-targets/useHabits';

interface Replacement {
  newMetricType: SupportedTargetMetricType;
  newTargetValue: number;
  metricTypeToReplace?: SupportedTargetMetricType | null;
}

/** The priority of a habit that is no longer followed. */
const REMOVED = -1;

/** Puts a habit in the place of another. When that fails, the other one comes back. */
export function useReplaceHabit() {
  const { data: habits } = useHabits();
  const { mutateAsync: configure } = useConfigureHabit();
  return useMutation({
    async mutationFn({ newMetricType, newTargetValue, metricTypeToReplace }: Replacement) {
      if (!habits) throw new Error('Failed to load current habit loops');
      const place = habits.findIndex(({ metricType }) => metricType === metricTypeToReplace);
      const replaced = habits[place];
      const add = () =>
        configure({
          metric: newMetricType,
          target: newTargetValue,
          priority: replaced ? place + 1 : undefined,
        });
      if (!replaced) return add();

      const old = { metric: replaced.metricType, target: replaced.targetValue };
      await configure({ ...old, priority: REMOVED, skipInvalidation: true });
      try {
        await add();
      } catch (error) {
        await configure({ ...old, priority: place + 1 });
        throw error;
      }
    },
  });
}
