/*
 * Gives screens one function that refreshes glucose, brings imported records to the phone and then
 * reloads recent insights, along with a loading flag. The steps run in that order, since each
 * builds on the one before. The trigger decides whether analytics and toasts are involved: only a
 * refresh with user_initiated speaks to the member.
 */
import { useCallback, useState } from 'react';

import { syncDatabaseAfterImport } from '@/data/dbConfig/syncDatabase';
import { refetchInsightsByClientDateRange } from '@/data/insights/insightsQueryKeys';
import { getRefreshResultText } from '@/data/sensors/getRefreshResultText';
import type { SensorRefreshResult, SensorRefreshTrigger } from '@/data/sensors/GlucoseSource';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { Toast } from '@/design-system/toast/Toast';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const ERROR_MS = 3500;
const RESULT_MS = 7000;

/** New readings can change the insights of the last days. */
function reloadInsights(): Promise<void> {
  // Reaches back two days: if today is the 10th, the range runs from the 8th to the 10th.
  const today = getTodaysDateFormatted();
  return refetchInsightsByClientDateRange({
    startClientDate: shiftClientDate(today, -2),
    endClientDate: today,
  });
}

/**
 * A refresh can end with an error inside its result instead of throwing, so that case is told here
 * and not in the catch block. A result without a text shows nothing.
 */
function tell(result: SensorRefreshResult | null): void {
  const text1 = getRefreshResultText(result);
  if (!text1) return;
  Toast.show(
    result?.error ? { type: 'error', text1, visibilityTime: ERROR_MS } : { text1, visibilityTime: RESULT_MS },
  );
}

/** Fetches new readings, then all that follows from them. Only a member who has asked for it hears of the outcome. */
export function useRefreshGlucoseThenDailyData() {
  // Only this function is kept, and refreshData changes only when it does.
  // AutoRefreshHealthDataManager has refreshData among its effect's dependencies, so a new refresh
  // function starts a new round there.
  const refresh = useSensorGlucoseManager()?.refresh;
  const [dailyDataLoading, setIsLoading] = useState(false);
  const refreshData = useCallback(
    async (trigger: SensorRefreshTrigger): Promise<void> => {
      if (!refresh) return;
      const isAsked = trigger === 'user_initiated';
      setIsLoading(true);
      if (isAsked) posthogCapture('manual sync requested');
      try {
        const result = await refresh(trigger);
        // The readings are with the backend now; this brings them to the phone.
        if (result?.recordsImported) await syncDatabaseAfterImport();
        await reloadInsights();
        if (isAsked) tell(result);
      } catch (error) {
        leaveBreadcrumbFromError(error);
        // Insights are reloaded even after a failure. The catch of its own keeps a second error
        // from escaping, so the toast still appears and callers that do not await get no unhandled
        // rejection.
        await reloadInsights().catch(leaveBreadcrumbFromError);
        if (isAsked) Toast.show({ type: 'error', text1: 'Error refreshing sensor data.' });
      } finally {
        setIsLoading(false);
      }
    },
    [refresh],
  );
  return { refreshData, dailyDataLoading };
}
