import { createMeal } from '@/data/logs/createMeal';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';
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
      onSuccess: () => {
        void refetchOnboardingTasks(); // to log a meal can be one of them
        onSuccess?.();
        performanceMeasure(
          PERFORMANCE_MEASUREMENT.SAVE_LOG_WITH_MACROS,
          PERFORMANCE_MARK.SAVE_LOG_WITH_MACROS,
        );
      },
    },
  );
