/*
 * Gives the shared meal mutation what is particular to creating: the request, the day to sync and
 * the texts.
 */
import { createMeal } from '@/data/logs/createMeal';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';

import { mealToast, type MealMutationOptions, useMealMutation } from './useMealMutation';

/** Saves a new meal with its items on the backend. */
export const useCreateFoodLogWithMacros = ({ onSuccess, ...options }: MealMutationOptions = {}) =>
  useMealMutation(
    {
      hook: 'useCreateFoodLogWithMacros',
      doing: 'creating',
      mutationFn: createMeal,
      timesOf: ({ meal }) => [meal.log_timestamp],
      toastFor: ({ meal }) => mealToast(meal, 'created'),
      errorToast: 'Error creating meal. Try again later.',
    },
    {
      ...options,
      // The caller's `onSuccess` was taken out of `options`, so it has to be called here. The time
      // measurement closes after it, and a failed save does not reach it.
      onSuccess: () => {
        onSuccess?.();
        performanceMeasure(
          PERFORMANCE_MEASUREMENT.SAVE_LOG_WITH_MACROS,
          PERFORMANCE_MARK.SAVE_LOG_WITH_MACROS,
        );
      },
    },
  );
