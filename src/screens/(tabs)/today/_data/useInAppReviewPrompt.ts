/*
 * Asks for a store review once enough days with glucose are known. The hook runs the check on
 * mount and whenever the number of days changes, and the stored date of the last prompt holds back
 * repeated ones.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { useEffect } from 'react';

import { isProdOrBeta } from '@/constants/environment';
import { useRecentGlucoseDays } from '@/data/glucose/useRecentGlucoseDays';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { rememberedJsonAsync } from '@/lib/storage/rememberedValues';
import { storeReview } from '@/platform/storeReview';

const DAYS_BETWEEN_PROMPTS = 90;
const MIN_DAYS_WITH_GLUCOSE_DATA = 8;

export const [getLastInAppReviewPromptDate, setLastInAppReviewPromptDate] = rememberedJsonAsync<number>(
  'LAST_IN_APP_REVIEW_PROMPT_DATE',
);

async function askForReview(numberOfDaysWithGlucoseData: number): Promise<void> {
  const lastAskedAt = await getLastInAppReviewPromptDate();
  // Counts full days, so 89.9 days after the last prompt is still too early. Without a stored date
  // this check passes.
  if (lastAskedAt && differenceInDays(Date.now(), lastAskedAt) < DAYS_BETWEEN_PROMPTS) return;
  if (numberOfDaysWithGlucoseData < MIN_DAYS_WITH_GLUCOSE_DATA || !isProdOrBeta()) return;
  if (!(await storeReview.isAvailable())) return;
  const hasFlowFinishedSuccessfully = await storeReview.request();
  // The date is stored only after a finished flow. After an unfinished one, the next check may ask
  // again.
  if (hasFlowFinishedSuccessfully) await setLastInAppReviewPromptDate(Date.now());
  posthogCapture('App Review prompt requested', { hasFlowFinishedSuccessfully, numberOfDaysWithGlucoseData });
}

/** Has the app store ask members who know the app for a review, once in 90 days at most. */
export function useInAppReviewPrompt(): void {
  const glucoseDays = useRecentGlucoseDays();
  // The count can be 0 at first and reach 8 later, which runs the check again.
  useEffect(() => {
    askForReview(glucoseDays).catch((error: unknown) => {
      logger.error('Error requesting app review', { error: error instanceof Error ? error.message : null });
      sendErrorReport(error, 'useInAppReviewPrompt.requestInAppReview');
    });
  }, [glucoseDays]);
}
