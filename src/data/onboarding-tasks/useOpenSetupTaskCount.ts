import { useQuery } from '@tanstack/react-query';

import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { hasRoute } from '@/navigation/core/hasRoute';

import { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from './refetchOnboardingTasks';

const STALE_AFTER_MS = 5 * 60_000;
const DONE: unknown[] = [OnboardingTaskStatus.Completed, OnboardingTaskStatus.Skipped];

/** How many set-up tasks the member has left. Null for members without such tasks. */
export function useOpenSetupTaskCount(): number | null {
  const isEnabled =
    Boolean(useFeatureFlag('new_user_onboarding_tasks_enabled_release_20260219')) &&
    hasRoute('OnboardingTasksV2');
  const { data } = useQuery({
    queryKey: ONBOARDING_TASKS_QUERY_KEY,
    queryFn: getOnboardingTasksQuery,
    staleTime: STALE_AFTER_MS,
    enabled: isEnabled,
  });
  const tasks = data?.tasks ?? [];
  if (!isEnabled || tasks.length === 0) return null;
  return tasks.filter(
    ({ type, status }) => type !== OnboardingTaskType.OnboardingComplete && !DONE.includes(status),
  ).length;
}
