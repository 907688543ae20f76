/*
 * Returns the function behind the save button. It first lets a waiting description or photo be
 * analysed, then creates or updates the log, passes the protein and fiber amounts to the GLP-1
 * guide, and leaves the screen. Each step depends on the one before it, so a failed save neither
 * reaches the guide nor closes the screen.
 */
import { useNavigation } from '@react-navigation/native';

import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { useUpdateFoodLogWithMacros } from '@/components/food/useUpdateFoodLogWithMacros';
import { useGLP1GuideHabits } from '@/data/glp1/log-guide/useGLP1GuideHabits';
import {
  enqueueDetailedGLP1FoodLog,
  glp1GuidePreviousMacros,
} from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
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
  const getGuideHabits = useGLP1GuideHabits(useLoggingWithMacrosState(({ derived }) => derived.logDateStr));

  return async () => {
    const { createLog, derived, existingData, isSavingLog, logTimestamp, saveUpdatedLog } =
      useLoggingWithMacrosState.getState();
    // The order matters: analyzeFirst starts an analysis as a side effect, and must not do so
    // during a save. When it returns true this press saves nothing, and the member has to press
    // again.
    if (isSavingLog || analyzeFirst()) return;
    try {
      // Both actions must reject on failure, since a promise that resolves leads on to closing the
      // screen.
      if (derived.mode === 'existing') await saveUpdatedLog(userId, update);
      else await createLog(userId, create);
    } catch {
      return; // The member has been told why.
    }
    // Foods that were still being looked up have joined the meal meanwhile.
    const { logMacros, originalLogMacros } = derived;
    const previous = glp1GuidePreviousMacros({
      originalTimestamp: existingData?.log.timestamp,
      logTimestamp,
      originalProteinGrams: originalLogMacros?.protein,
      originalFiberGrams: originalLogMacros?.fiber,
    });
    // An amount that is missing counts as 0.
    enqueueDetailedGLP1FoodLog({
      logTimestamp,
      loggedProteinGrams: logMacros.protein ?? 0,
      loggedFiberGrams: logMacros.fiber ?? 0,
      previousProteinGrams: previous.proteinGrams,
      previousFiberGrams: previous.fiberGrams,
      habits: getGuideHabits(),
    });
    // Must come before goBack, whose beforeRemove event uses up this mark in useLeaveGuard.
    markDetailedLoggingDiscardNavigationPending();
    goBack();
  };
}
