/*
 * Imports health data month by month and reports the progress and the outcome. start checks the
 * connection, then calls importMonth for one month after another with a pause in between, and at
 * the end refetches the whole span. A month that was stored in part is passed over but not
 * counted, so it turns the final result into a failure; a hard failure stops the loop at once.
 * Signing out ends the run without a toast.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subMonths } from 'date-fns/subMonths';
import { useState } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { TrendMetric } from '@/data/gql/enums';
import { backfillHealthData } from '@/data/health/backfillHealthData';
import { refetchHealthData } from '@/data/health/refetchHealthData';
import { useHealth } from '@/data/health/useHealth';
import { Toast } from '@/design-system/toast/Toast';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { countOf } from '@/lib/plural';
import { delay } from '@/lib/promiseHelper';

/** Lets the backend work through a month before the next one comes. */
const PAUSE_MS = 5000;
const CALLER = '[HealthDataImportScreen]';

export interface BackfillProgress {
  /** Months that are done. */
  current: number;
  /** Those of them that the backend has stored as a whole. */
  stored: number;
  total: number;
}

/**
 * Reads the store at the moment of the call, so a long run notices when the permissions are
 * withdrawn.
 */
const isConnected = () => useHealth.getState().healthPermissionsGiven;

/** Tells whether all of the month was stored. */
async function importMonth(metrics: TrendMetric[], now: Date, monthsAgo: number): Promise<boolean> {
  if (!isConnected()) throw new Error('The health store is no longer connected');
  // Neighbouring months meet without a gap because all are counted from the same now. On 15 June,
  // 0 gives 15 May to 15 June and 1 gives 15 April to 15 May.
  const range = { startDate: subMonths(now, monthsAgo + 1), endDate: subMonths(now, monthsAgo) };
  const result = await backfillHealthData(metrics, range);
  // An incomplete month throws just when the import cannot go on; otherwise the false returned
  // below lets the older months have their turn.
  if (!result.success && !result.canGoOn)
    throw new Error(result.error || `Import failed for batch ${monthsAgo + 1}`);
  return result.success;
}

/** Imports past months from the health store, the newest first. It goes on when the member leaves the screen. */
export function useHealthBackfill(metrics: TrendMetric[]) {
  const [progress, setProgress] = useState<BackfillProgress | null>(null);

  async function start(months: number): Promise<void> {
    if (!isConnected()) {
      const text2 = `Please connect to ${DevicePlatform.getDeviceHealthAppName()} first`;
      return Toast.show({ type: 'error', text1: 'Health data import is not available', text2 });
    }
    // Taken before the first month, so that it covers the whole run.
    const isStillSignedIn = watchSignOut();
    const now = new Date();
    // Widened to whole days for the log and the refetch: three months on 15 June run from the
    // start of 15 March to the end of 15 June.
    const [from, to] = [startOfDay(subMonths(now, months)), endOfDay(now)];
    const context = { months, metricCount: metrics.length };
    logger.info(`${CALLER} Starting health data bulk import`, {
      ...context,
      startDate: formatDate(from),
      endDate: formatDate(to),
    });
    // Declared outside the try because the catch reports it.
    let stored = 0;
    try {
      for (let done = 0; done < months; done++) {
        setProgress({ current: done, stored, total: months });
        if (done) await delay(PAUSE_MS);
        // Asked after the pause, as the member may have signed out during it.
        if (!isStillSignedIn()) return; // the next member must not get this one's data
        if (await importMonth(metrics, now, done)) stored++;
      }
      setProgress({ current: months, stored, total: months });
      await refetchHealthData({ withTrends: true, since: from, until: to });
      // Joins the path of the hard failures, so both end in the same toast. With 3 months of which
      // one was incomplete, it says "Completed 2 of 3 months".
      if (stored < months) throw new Error('Not all of the data was stored');
      logger.info(`${CALLER} Health data bulk import successful`, context);
      Toast.show({
        text1: 'Import successful',
        text2: `Imported ${countOf(months, 'month')} of health data`,
      });
    } catch (failure) {
      // A failure that comes after signing out does not concern whoever uses the phone now.
      if (!isStillSignedIn()) return;
      const error = failure instanceof Error ? failure.message : String(failure);
      logger.error(`${CALLER} Health data bulk import failed`, { error, ...context });
      const text2 = `Completed ${stored} of ${countOf(months, 'month')}. Please try again.`;
      Toast.show({ type: 'error', text1: 'Import failed', text2 });
    } finally {
      // Also runs on the early returns above, so the progress does not stay on the screen.
      setProgress(null);
    }
  }
  return { progress, start };
}
