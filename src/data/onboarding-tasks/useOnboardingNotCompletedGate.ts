import { useCallback, useMemo } from 'react';

import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { navigationRef } from '@/navigation/core/navigationRef';
import { alert } from '@/platform/alert';

import { trackOnboardingEvent } from './trackOnboardingEvent';
import { useOnboardingTasks } from './useOnboardingTasks';
import { useOnboardingTasksV2Enabled } from './useOnboardingTasksV2Enabled';

/** Habits and programs get their targets from what the member answers in these. */
const REQUIRED: unknown[] = [OnboardingTaskType.PersonalDetails, OnboardingTaskType.ConfigureProgram];

/**
 * Keeps habits and programs closed until the member has done the set-up tasks that they need. While `isGated`, call
 * `showGateAlert` in place of the action: it leads to the missing task.
 */
export function useOnboardingNotCompletedGate() {
  const isEnabled = useOnboardingTasksV2Enabled();
  const tasks = useOnboardingTasks(isEnabled);
  const missing = useMemo(
    () =>
      isEnabled
        ? tasks.find(
            ({ status, type }) => REQUIRED.includes(type) && status !== OnboardingTaskStatus.Completed,
          )
        : undefined,
    [isEnabled, tasks],
  );
  const { title, type: taskType } = missing ?? {};
  const showGateAlert = useCallback(() => {
    const goToSetup = () => {
      trackOnboardingEvent('Feature Gate Alert - Navigate to Setup', { taskType });
      navigationRef.navigate('OnboardingTasksV2', taskType && { initialTaskType: taskType });
    };
    trackOnboardingEvent('Feature Gate Alert Shown', { taskType });
    alert(
      'Complete your setup first',
      title
        ? `Complete the "${title}" task to unlock this feature.`
        : 'Complete your setup tasks to unlock this feature.',
      [
        { text: 'Not Now', style: 'cancel' },
        { text: `Go to ${title ?? 'Setup Tasks'}`, onPress: goToSetup },
      ],
    );
  }, [taskType, title]);
  return { isGated: Boolean(missing), showGateAlert, gatedTaskTitle: title };
}
