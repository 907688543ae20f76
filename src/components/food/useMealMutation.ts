import { useMutation } from '@tanstack/react-query';

import { reportFailedSave } from '@/components/toast/reportFailedSave';
import { syncDaysUnlessRefused } from '@/data/sync-starts/syncDaysAfterWrite';
import { Toast } from '@/design-system/toast/Toast';
import { countOf } from '@/lib/plural';

export interface MealMutationOptions {
  shouldDisplayToastOnSuccess?: boolean;
  onSuccess?: () => void;
}

interface MealMutation<V> {
  /** Names the hook in the log. */
  hook: string;
  doing: 'creating' | 'updating' | 'deleting';
  mutationFn: (variables: V) => Promise<unknown>;
  /** The times whose days are touched. */
  timesOf: (variables: V) => number[];
  toastFor: (variables: V) => string;
  errorToast: string;
}

/** One change of a meal on the backend. The day's sync then brings it into the app. */
export const useMealMutation = <V>(
  { hook, doing, mutationFn, timesOf, toastFor, errorToast }: MealMutation<V>,
  { shouldDisplayToastOnSuccess = true, onSuccess }: MealMutationOptions = {},
) =>
  useMutation({
    mutationFn,
    onSuccess: (_, variables: V) => {
      if (shouldDisplayToastOnSuccess) Toast.show({ text1: toastFor(variables), delay: 500 });
      onSuccess?.();
    },
    onError: (error) => reportFailedSave(`[${hook}] Error ${doing} log: ${error}`, error, errorToast),
    // Whatever came of it, the member can leave the meal at that.
    onSettled: (_, error, variables) => syncDaysUnlessRefused(error, timesOf(variables)),
  });

/** "Meal with 3 items created successfully" */
export function mealToast({ items }: { items: readonly unknown[] }, done: 'created' | 'updated'): string {
  const content = items.length ? ` with ${countOf(items.length, 'item')}` : '';
  return `Meal${content} ${done} successfully`;
}
