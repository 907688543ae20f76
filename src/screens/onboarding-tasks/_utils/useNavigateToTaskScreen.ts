/*
 * Turns a pressed task into a navigation call. The route table decides whether a task can be
 * opened at all; a few types then get parameters of their own, and the rest go to their route with
 * empty ones.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { taskRoutes } from '@/data/onboarding-tasks/taskRoutes';
import type { ScreenNavigation } from '@/navigation/core/routes';

/** Opens the screen on which a task is done. */
export function useNavigateToTaskScreen() {
  const navigation = useNavigation<ScreenNavigation>();
  return useCallback(
    ({ actionButtonUrl, status, type }: OnboardingTask): void => {
      const route = taskRoutes[type];
      // Comes before the switch, so the types handled there also need an entry in taskRoutes, or
      // pressing them does nothing.
      if (!route) return;
      switch (type) {
        case OnboardingTaskType.JoinChallenge:
          navigation.navigate('JoinChallenge', { source: 'onboarding' });
          return;
        case OnboardingTaskType.SupplementCheckIns:
          // A completed task opens on the review screen; in other states no nested screen is
          // named.
          navigation.navigate(
            'SupplementCheckInsV2',
            status === OnboardingTaskStatus.Completed ? { screen: 'SupplementCheckInsReviewV2' } : undefined,
          );
          return;
        case OnboardingTaskType.ConfigureProgram:
          navigation.navigate('ProgramFlowModal', { screen: 'ProgramSelection', params: {} });
          return;
        case OnboardingTaskType.NutritionistSession:
          // Turns a null url into undefined, which the optional parameter expects.
          navigation.navigate('NutritionistSessionEducation', { bookingUrl: actionButtonUrl ?? undefined });
          return;
        default:
          // The route name is known only at run time, so a plain action is dispatched instead of a
          // typed navigate call.
          navigation.dispatch({ type: 'NAVIGATE', payload: { name: route, params: {} } });
      }
    },
    [navigation],
  );
}
