import { useMe } from '@/data/user/useMe';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { useOnboardingTasksQuery } from './useOnboardingTasksQuery';

/** Whether the member may have set-up tasks that have not been loaded, be it that the backend has failed. */
export function useAreSetupTasksUnknown(): boolean {
  const isOn = Boolean(useFeatureFlag('new_user_onboarding_tasks_enabled_release_20260219'));
  const { isFetched } = useMe();
  return !useOnboardingTasksQuery(isOn && isFetched).data && isOn;
}
