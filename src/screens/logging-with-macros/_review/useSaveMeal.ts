import { useNavigation } from '@react-navigation/native';

import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { useUpdateFoodLogWithMacros } from '@/components/food/useUpdateFoodLogWithMacros';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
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
    try {
      if (derived.mode === 'existing') await saveUpdatedLog(userId, update);
      else await createLog(userId, create);
    } catch {
      return; // The member has been told why.
    }
    markDetailedLoggingDiscardNavigationPending();
    goBack();
  };
}
