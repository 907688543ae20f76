import { useNavigation } from '@react-navigation/native';

import { reportFailedSave } from '@/components/entries/reportFailedSave';
import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { useUpdateFoodLogWithMacros } from '@/components/food/useUpdateFoodLogWithMacros';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { failureText } from '@/data/sync/failureText';
import { useMe } from '@/data/user/useMe';

import { markDetailedLoggingDiscardNavigationPending } from '../_utils/leaveRules';
import { useAnalyzeFirst } from './useAnalyzeFirst';

/** Saves the meal and closes the screen. When that fails the meal stays on it, unchanged. */
export function useSaveMeal(): () => Promise<void> {
  const { goBack } = useNavigation();
  const userId = useMe().me?.id ?? '';
  const create = useCreateFoodLogWithMacros();
  const update = useUpdateFoodLogWithMacros();
  const analyzeFirst = useAnalyzeFirst();

  return async () => {
    const { createLog, derived, isSavingLog, saveUpdatedLog } = useLoggingWithMacrosState.getState();
    if (isSavingLog || analyzeFirst()) return;
    let wasSent = false;
    const noting =
      <Input>(send: (input: Input) => Promise<unknown>) =>
      (input: Input) => {
        wasSent = true;
        return send(input);
      };
    try {
      if (derived.mode === 'existing')
        await saveUpdatedLog(userId, { mutateAsync: noting(update.mutateAsync) });
      else await createLog(userId, { mutateAsync: noting(create.mutateAsync) });
    } catch (error) {
      // Of a refused meal the member has been told already. Its photo can fail before it is sent.
      if (!wasSent)
        reportFailedSave(
          `[useSaveMeal] Error preparing meal: ${failureText(error)}`,
          error instanceof Error ? error : new Error(failureText(error)),
          'Error saving meal. Try again later.',
        );
      return;
    }
    markDetailedLoggingDiscardNavigationPending();
    goBack();
  };
}
