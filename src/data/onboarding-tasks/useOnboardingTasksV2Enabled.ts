/*
 * True once the flag is on and a list with at least one task is there.
 */
import { useMe } from '@/data/user/useMe';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { useOnboardingTasksQuery } from './useOnboardingTasksQuery';

/** Whether the member has set-up tasks at all. */
export function useOnboardingTasksV2Enabled(): boolean {
  const isOn = Boolean(useFeatureFlag('new_user_onboarding_tasks_enabled_release_20260219'));
  const { isFetched } = useMe();
  const { data } = useOnboardingTasksQuery(isOn && isFetched);
  // A disabled query can still return cached data, so the flag is checked here too.
  return isOn && Boolean(data?.tasks.length);
}
