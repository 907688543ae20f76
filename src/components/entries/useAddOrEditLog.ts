/*
 * Runs the save of a log as a mutation and does what has to follow it. On success the values
 * decide which anomaly is dismissed, which analytics event is sent and how the toast is worded,
 * while the times that `saveLog` returns go on to `syncDaysAfterWrite`. On failure none of this
 * happens, and the error is reported together with a message to try again later.
 */
import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';

import { reportFailedSave } from '@/components/toast/reportFailedSave';
import { useDismissAnomaly } from '@/data/anomalies/useDismissAnomaly';
import { analyticsForAddOrEditLogEvent, analyticsForEditLogEvent } from '@/data/entries/logAnalytics';
import type { LogSaveValues } from '@/data/entries/LogSaveValues';
import { saveLog } from '@/data/entries/saveLog';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { syncDaysAfterWrite } from '@/data/sync-starts/syncDaysAfterWrite';
import { Toast } from '@/design-system/toast/Toast';
import { getClientDate } from '@/lib/dateHelper/formatDate';

interface Options {
  shouldGoBackOnSuccess?: boolean;
  shouldDisplayToastOnSuccess?: boolean;
}

/** Saves a log on the phone at once; a moment later it is sent. An editor of the time sets `isTimeChange`. */
export function useAddOrEditLog({
  shouldGoBackOnSuccess = false,
  shouldDisplayToastOnSuccess = true,
}: Options = {}) {
  const navigation = useNavigation();
  const dismissAnomaly = useDismissAnomaly();

  // Both conditions must hold: one of the two anomaly sources and a `sourceId`. The range begins
  // and ends on the log's own day, and the save does not wait for the dismissal.
  const dismissItsAnomaly = ({ source, sourceId, timestamp }: LogSaveValues) => {
    const day = getClientDate(timestamp);
    const isFromAnomaly = source === 'chart_anomaly' || source === 'timeline_anomaly';
    if (isFromAnomaly && sourceId) void dismissAnomaly(sourceId, [day, day]);
  };

  return useMutation({
    mutationFn: saveLog,
    onSuccess: (touchedTimes, values) => {
      dismissItsAnomaly(values);
      // An `id` in the values means an existing log was edited. The same test picks the word in
      // the toast, so a food log without an id reads "Meal successfully created".
      (values.id ? analyticsForEditLogEvent : analyticsForAddOrEditLogEvent)(values);
      syncDaysAfterWrite(touchedTimes);
      const what = isAnyFoodLogType(values.type) ? 'Meal' : 'Log';
      const text1 = `${what} successfully ${values.id ? 'updated' : 'created'}`;
      if (shouldDisplayToastOnSuccess) Toast.show({ text1, delay: 500 });
      if (shouldGoBackOnSuccess) navigation.goBack();
    },
    onError: (error, { id }) => {
      const problem = `Error ${id ? 'updating' : 'creating'} log`;
      reportFailedSave(`[useAddOrEditLog] ${problem}: ${error}`, error, `${problem}. Try again later.`);
    },
  });
}
