/*
 * Asks the server to dismiss an anomaly, then has the anomalies of the given days synced. A failed
 * request is reported and shown as a toast, but not thrown on to the caller.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { useCallback } from 'react';

import { DismissGlucoseAnomaly } from '@/data/anomalies/graphql/DismissGlucoseAnomaly';
import { maybeSyncAnomalies } from '@/data/anomalies/maybeSyncAnomalies';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { Toast } from '@/design-system/toast/Toast';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

/** Takes a rapid glucose change off the chart and the timeline. The days are given as "yyyy-MM-dd". */
export const useDismissAnomaly = () =>
  useCallback(async (id: string, [firstDay, lastDay]: readonly [string, string]): Promise<void> => {
    try {
      await graphqlRequestClient.request(DismissGlucoseAnomaly, { id });
    } catch (error) {
      sendErrorReport(error, 'useDismissAnomaly');
      Toast.show({ type: 'error', text1: 'Error removing rapid glucose change.' });
    }
    // Runs after a failed request as well. endOfDay carries the range on to the last millisecond
    // of the last day.
    maybeSyncAnomalies(parseDate(firstDay), endOfDay(parseDate(lastDay)), true);
  }, []);
