/*
 * Dismisses an anomaly on the backend and then starts a sync of its days. writeOrFind gets the
 * mutation together with a check that asks the backend whether the anomaly is gone from those
 * days. A failure is reported and shown to the member instead of being thrown, so the caller's
 * promise resolves either way.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { useCallback } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { showNotice } from '@/lib/notices';

import { DismissGlucoseAnomaly } from './graphql/DismissGlucoseAnomaly';
import { maybeSyncAnomalies, readAnomalies } from './maybeSyncAnomalies';

/** Takes a rapid glucose change off the chart and the timeline. The days are given as "yyyy-MM-dd". */
export const useDismissAnomaly = () =>
  useCallback(async (id: string, [firstDay, lastDay]: readonly [string, string]): Promise<void> => {
    try {
      await writeOrFind(
        () => graphqlRequestClient.request(DismissGlucoseAnomaly, { id }),
        async () =>
          !(await readAnomalies({ fromDate: firstDay, toDate: lastDay })).some((one) => one.id === id),
      );
    } catch (error) {
      sendErrorReport(error, 'useDismissAnomaly');
      showNotice({ type: 'error', text1: 'Error removing rapid glucose change.' });
    }
    // Stands after the catch, so it also runs when the dismissal failed. endOfDay makes the last
    // day count in full, up to 23:59:59.999.
    maybeSyncAnomalies(parseDate(firstDay), endOfDay(parseDate(lastDay)), true);
  }, []);
