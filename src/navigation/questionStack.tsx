/*
 * Builds a navigator component for one set-up task from its questions and their screens. The outer
 * component waits for the task list and only then mounts the inner one, which picks its starting
 * route once and keeps it. Until data arrives it shows nothing, or a notice with a retry if the
 * fetch failed.
 */
import { type ComponentType, useEffect, useState } from 'react';

import { TaskLoadError } from '@/components/onboarding-tasks/TaskLoadError';
import type { OnboardingTaskType } from '@/data/gql/enums';
import { getFirstRoute, type Questions } from '@/data/onboarding-tasks/questionOrder';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { useOnboardingTasksQuery } from '@/data/onboarding-tasks/useOnboardingTasksQuery';
import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { logger } from '@/lib/instrumentation/logger';
import { createStack } from '@/navigation/core/createStack';

interface QuestionStackOptions<Route extends string> {
  taskType: OnboardingTaskType;
  questions: Questions<Route>;
  screens: Readonly<Record<Route, ComponentType>>;
  animation?: 'none';
  error: { headerId: string; buttonId: string; message: string };
}

/** A set-up task of several questions. It opens at the first one that is still to be answered. */
export function questionStack<Route extends string>(options: QuestionStackOptions<Route>) {
  const { animation, error: notice, questions, screens, taskType } = options;
  // Made once per call and outside the components: a stack made during render would be a new
  // component type each time, and its screens would remount and lose their state.
  const Stack = createStack();
  const names = Object.keys(screens) as Route[];

  function Screens() {
    const listed = useOnboardingTask(taskType)?.screens;
    // The initializer runs on mount alone, so a list that loads again with other open questions
    // does not change the starting route under the member.
    const [first] = useState(() => getFirstRoute(questions, listed));
    return (
      <Stack.Navigator
        initialRouteName={first}
        screenOptions={{ ...useDefaultStackScreenOptions(), animation, headerShown: false }}>
        {names.map((name) => (
          <Stack.Screen getComponent={() => screens[name]} key={name} name={name} />
        ))}
      </Stack.Navigator>
    );
  }

  return function QuestionStack() {
    const { data, error, refetch } = useOnboardingTasksQuery();
    useEffect(() => {
      if (error) logger.error('[useOnboardingTasksLoading] Failed to fetch onboarding tasks', { error });
    }, [error]);
    // Answers in progress stay: a later failure to load the list again takes nothing from the member.
    if (data) return <Screens />;
    return error && <TaskLoadError {...notice} onRetry={() => void refetch()} />;
  };
}
