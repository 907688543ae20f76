/*
 * Saves a described meal as a quick log, answers with a haptic, and after a success also queues
 * the log for the GLP-1 guide.
 */
import { useRef, useState } from 'react';

import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useGLP1GuideHabits } from '@/data/glp1/log-guide/useGLP1GuideHabits';
import { enqueuePendingGLP1FoodLog } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import { saveDescribeQuickLog } from '@/data/quick-logging/saveQuickLog';
import { errorHaptic, successHaptic } from '@/lib/haptics';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/** Saves a meal of this moment in the member's own words, one at a time. Gives whether it worked; the member has been told. */
export function useSaveDescribedMeal() {
  const provider = useFoodLoggingAiProvider();
  const getGuideHabits = useGLP1GuideHabits(useTodaysDateStr());
  const [isSaving, setIsSaving] = useState(false);
  // A ref changes at once, while isSaving changes only with the next render, so a second press in
  // between is still turned away.
  const isBusy = useRef(false);
  const save = async (mealDescription: string): Promise<boolean> => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setIsSaving(true);
    const logTimestamp = Date.now();
    try {
      await saveDescribeQuickLog({ mealDescription, logTimestamp, provider, source: 'popup_menu' });
    } catch {
      errorHaptic();
      return false;
    } finally {
      // Runs after a failure too, before the caller gets its false, so another try is possible.
      isBusy.current = false;
      setIsSaving(false);
    }
    successHaptic();
    // Reached only once the save has succeeded; it carries the same timestamp as the saved log.
    enqueuePendingGLP1FoodLog(logTimestamp, getGuideHabits());
    return true;
  };
  return { isSaving, save };
}
