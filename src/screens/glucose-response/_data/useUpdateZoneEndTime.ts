/*
 * Wraps the zone update in a mutation that reports failure by a toast and a log entry, and leaves
 * the message of success to the caller.
 */
import { useMutation } from '@tanstack/react-query';
import { startOfDay } from 'date-fns/startOfDay';

import { syncDaysUnlessRefused } from '@/data/sync-starts/syncDaysAfterWrite';
import { updateZoneEndTime } from '@/data/zones/updateZoneEndTime';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

export function useUpdateZoneEndTime({ onSuccess }: { onSuccess?: () => void }) {
  const { isPending, mutate } = useMutation({
    mutationFn: updateZoneEndTime,
    onSuccess,
    onError(error) {
      Toast.show({ type: 'error', text1: 'Failed to update zone end time' });
      logger.error(`[useUpdateZoneEndTime] - ${error.message}`, { error });
    },
    // Runs after success and after failure, as a failed answer does not prove that nothing
    // changed. An end at 12:30 gives the local midnight before it as the day to sync.
    onSettled: (_, error, { endTime }) => syncDaysUnlessRefused(error, [startOfDay(endTime).getTime()], 0),
  });
  return { updateZoneEndTime: mutate, isPending };
}
