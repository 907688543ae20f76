import { useCloseTask } from '@/components/onboarding-tasks/useCloseTask';
import { hasUnsavedCheckIns } from '@/data/check-ins/useCheckInConfigStore';
import { useCheckInConfigSync } from '@/data/check-ins/useCheckInConfigSync';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { logger } from '@/lib/instrumentation/logger';
import { alert } from '@/platform/alert';

/** Saves what was chosen and ends the task. What could not be saved stays, so that it can be tried again. */
export function useSaveSupplements(screen: string) {
  const { isSaving, syncWithBackend } = useCheckInConfigSync();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const close = useCloseTask();
  const save = async (onSaved?: () => void) => {
    if (await syncWithBackend()) {
      // What was changed meanwhile is still to be saved.
      if (hasUnsavedCheckIns()) return;
      onSaved?.();
      updateTaskStatus(OnboardingTaskType.SupplementCheckIns, OnboardingTaskInputStatus.Completed);
      close();
      return;
    }
    logger.error(`[${screen}] Failed to save supplement configurations`);
    alert('Error', 'Failed to save your supplement configurations. Please try again.');
  };
  return { isSaving, save };
}
