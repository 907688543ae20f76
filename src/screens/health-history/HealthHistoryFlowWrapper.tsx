/*
 * Wraps the health history screens in one question flow, giving it the name, the question order
 * and the onboarding task they belong to.
 */
import type { PropsWithChildren } from 'react';

import { QuestionFlow } from '@/components/health-profile/QuestionFlow';
import { OnboardingTaskType } from '@/data/gql/enums';
import { HEALTH_HISTORY } from '@/data/onboarding-tasks/questionOrder';

export const HealthHistoryFlowWrapper = ({ children }: PropsWithChildren) => (
  <QuestionFlow
    name="Health History"
    questions={HEALTH_HISTORY}
    taskType={OnboardingTaskType.HealthHistoryGoals}>
    {children}
  </QuestionFlow>
);
