import { useMe } from '@/data/user/useMe';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { useOnboardingTasksQuery } from './useOnboardingTasksQuery';

/** Whether it is still open if the member has set-up tasks. Without an answer from the backend they have none. */
export function useShouldWaitForV2Eligibility(): boolean {
  const isOn = Boolean(useFeatureFlag('new_user_onboarding_tasks_enabled_release_20260219'));
  const isMemberFetched = useMe().isFetched;
  const { isFetched } = useOnboardingTasksQuery(isOn && isMemberFetched);
  return isOn && !isFetched;
}
