/*
 * Wraps its children in the question flow of the personal details task, handing over the same
 * question order that useDemographicsProgress falls back on.
 */
import type { PropsWithChildren } from 'react';

import { QuestionFlow } from '@/components/health-profile/QuestionFlow';
import { OnboardingTaskType } from '@/data/gql/enums';
import { PERSONAL_DETAILS } from '@/data/onboarding-tasks/questionOrder';

export const DemographicsFlowWrapper = ({ children }: PropsWithChildren) => (
  <QuestionFlow
    name="Personal Details"
    questions={PERSONAL_DETAILS}
    taskType={OnboardingTaskType.PersonalDetails}>
    {children}
  </QuestionFlow>
);
