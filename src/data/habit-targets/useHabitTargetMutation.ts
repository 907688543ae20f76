import { useMutation } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getCachedHabitTargets, invalidateHabitTargets } from './cacheUtils';
import { type HabitTarget, hasRing } from './habitMetrics';
import { HABIT_MUTATION_KEY, habitTargetKeys } from './habitTargetKeys';
import { useHabitHistoryStore } from './useHabitHistoryStore';

interface HabitVariables {
  metric: SupportedTargetMetricType;
  /** For all but the last of several writes, so that habits load anew only once. */
  skipInvalidation?: boolean;
}

interface HabitTargetMutation<V extends HabitVariables> {
  mutationFn: (variables: V) => Promise<unknown>;
  /** One of today's lists as it will be. */
  changeTargets: (targets: HabitTarget[], variables: V) => HabitTarget[];
  changeHistory: (day: string, variables: V) => void;
}

/** A list that was not known before the write is unknown again. */
function restoreTargets(day: string, includeAll: boolean, before?: HabitTarget[]): void {
  const queryKey = habitTargetKeys.targets(day, includeAll);
  if (before) queryClient.setQueryData(queryKey, before);
  else void queryClient.resetQueries({ queryKey, exact: true });
}

/** Changes a habit of today at once, writes it to the backend, and takes it back if that fails. */
export const useHabitTargetMutation = <V extends HabitVariables>({
  mutationFn,
  changeTargets,
  changeHistory,
}: HabitTargetMutation<V>) =>
  useMutation({
    mutationKey: HABIT_MUTATION_KEY,
    mutationFn,
    onMutate: async (variables: V) => {
      const today = getTodaysDateFormatted();
      await queryClient.cancelQueries({ queryKey: habitTargetKeys.targets(today, false) });
      await queryClient.cancelQueries({ queryKey: habitTargetKeys.targets(today, true) });
      // A list that is not known stays so: with only this habit in it, the others would seem to be gone.
      const previousTop3 = getCachedHabitTargets(today, false);
      const previousAll = getCachedHabitTargets(today, true);
      const previousHabitProgress = useHabitHistoryStore.getState().habitProgressByDay.get(today);
      if (previousTop3)
        queryClient.setQueryData(
          habitTargetKeys.targets(today, false),
          // A fourth one among them would take the rings from Today.
          changeTargets(previousTop3, variables).filter(({ priority }) => hasRing(priority)),
        );
      if (previousAll)
        queryClient.setQueryData(habitTargetKeys.targets(today, true), changeTargets(previousAll, variables));
      changeHistory(today, variables);
      return { today, previousTop3, previousAll, previousHabitProgress };
    },
    onError: (_error, _variables, before) => {
      if (!before) return;
      restoreTargets(before.today, false, before.previousTop3);
      restoreTargets(before.today, true, before.previousAll);
      useHabitHistoryStore.getState().restoreDay(before.today, before.previousHabitProgress);
    },
    onSettled: (_data, _error, { skipInvalidation }) => {
      if (skipInvalidation) return;
      invalidateHabitTargets();
      void queryClient.invalidateQueries({ queryKey: ['targets'] });
      void queryClient.invalidateQueries({ queryKey: ['recommendations'] });
    },
  });
