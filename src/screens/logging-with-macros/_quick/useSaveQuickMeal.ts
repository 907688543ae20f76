import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useGLP1GuideHabits } from '@/data/glp1/log-guide/useGLP1GuideHabits';
import { enqueuePendingGLP1FoodLog } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { useMe } from '@/data/user/useMe';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { performanceMark, performanceMeasure } from '@/lib/instrumentation/performanceHelper';

import { markQuickLogDiscardNavigationPending } from './useQuickLeaveGuard';

/**
 * Saves the quick meal and closes the screen. When the meal could not be saved, the member has been told and
 * the screen stays as it is. Gives whether it worked.
 */
export function useSaveQuickMeal(
  caller: string,
  measure: 'SAVE_QUICK_DESCRIBE_LOGGING_WITH_MACROS' | 'SAVE_QUICK_PHOTO_LOGGING_WITH_MACROS',
): () => Promise<boolean> {
  const navigation = useNavigation();
  const { me } = useMe();
  const provider = useFoodLoggingAiProvider();
  const userId = me?.id ?? '';
  const day = useQuickLoggingWithMacrosState(({ logTimestamp }) => getClientDate(logTimestamp));
  const getGuideHabits = useGLP1GuideHabits(day);
  return useCallback(async () => {
    const { createLog, isSavingLog } = useQuickLoggingWithMacrosState.getState();
    // A second press would close the screen before it is known whether the meal was saved.
    if (isSavingLog) return false;
    performanceMark(measure);
    try {
      await createLog({ userId, provider });
    } catch (error) {
      const message = error instanceof Error ? error.message : 'Unknown error';
      logger.error(`[${caller}] Error creating food log with macros`, { message });
      return false;
    }
    enqueuePendingGLP1FoodLog(useQuickLoggingWithMacrosState.getState().logTimestamp, getGuideHabits());
    markQuickLogDiscardNavigationPending();
    navigation.goBack();
    performanceMeasure(measure, measure);
    return true;
  }, [caller, getGuideHabits, measure, navigation, provider, userId]);
}
