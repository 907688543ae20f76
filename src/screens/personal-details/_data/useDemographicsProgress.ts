import { type OnboardingScreenType, OnboardingTaskType } from '@/data/gql/enums';
import { PERSONAL_DETAILS } from '@/data/onboarding-tasks/questionOrder';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';

/** Which of the task's questions this is. Those that are answered count too. */
export function useDemographicsProgress(type: OnboardingScreenType) {
  const listed = useOnboardingTask(OnboardingTaskType.PersonalDetails)?.screens?.map((screen) => screen.type);
  const steps = listed?.length ? listed : PERSONAL_DETAILS.order;
  return { current: Math.max(0, steps.indexOf(type)) + 1, total: steps.length };
}
