import { useMemo } from 'react';

import { useOnboardingTasksQuery } from './useOnboardingTasksQuery';

const NOTHING_YET = { totalSteps: 0, completedCount: 0, isComplete: false, estimatedRemainingMinutes: 0 };

/** How far the member is with setting up, as the backend counts it. */
export function useOnboardingProgress(enabled = true): typeof NOTHING_YET {
  const { data } = useOnboardingTasksQuery(enabled);
  return useMemo(() => {
    if (!data) return NOTHING_YET;
    const { completedCount, estimatedRemainingMinutes, isComplete, totalSteps } = data;
    return { completedCount, estimatedRemainingMinutes, isComplete, totalSteps };
  }, [data]);
}
