import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

import type { OnboardingTaskType } from '@/data/gql/enums';
import { getNextRoute, type Questions } from '@/data/onboarding-tasks/questionOrder';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';

import { HealthProfileFlowProvider } from './HealthProfileFlow';

interface QuestionFlowProps extends PropsWithChildren {
  /** Begins the names of the events. */
  name: string;
  taskType: OnboardingTaskType;
  questions: Questions<string>;
}

/** Leads from one question of a set-up task to the next, or back to the review that opened it. */
export function QuestionFlow({ name, taskType, questions, children }: QuestionFlowProps) {
  const navigation = useNavigation();
  const screens = useOnboardingTask(taskType)?.screens;
  return (
    <HealthProfileFlowProvider
      name={name}
      onScreenComplete={(type, editMode) => {
        if (editMode) navigation.goBack();
        else
          navigation.dispatch({
            type: 'NAVIGATE',
            payload: { name: getNextRoute(questions, type, screens) },
          });
      }}>
      {children}
    </HealthProfileFlowProvider>
  );
}
