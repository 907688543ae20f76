import { useEffect } from 'react';

import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';

import { useOnboardingTasksV2Enabled } from './useOnboardingTasksV2Enabled';

/** Members with set-up tasks do them in their own time, so the steps of the first start end for them at once. */
export function useLeaveStepsToSetupTasks(): void {
  const machine = useOnboardingMachine();
  const hasTasks = useOnboardingTasksV2Enabled();
  useEffect(() => {
    if (hasTasks) machine?.send({ type: 'SETUP_TASKS_FOUND' });
  }, [hasTasks, machine]);
}
