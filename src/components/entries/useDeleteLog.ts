/*
 * Marks a log as deleted and then syncs its day, with a toast for success and a report for
 * failure. The id comes with each call of the mutation, whereas the timestamp is fixed by the
 * hook's argument.
 */
import { useMutation } from '@tanstack/react-query';

import { reportFailedSave } from '@/components/toast/reportFailedSave';
import { markLogAsDeleted } from '@/data/logs/LogsWriter';
import { syncDaysAfterWrite } from '@/data/sync-starts/syncDaysAfterWrite';
import { Toast } from '@/design-system/toast/Toast';

async function deleteLog({ id }: { id?: string | null }): Promise<void> {
  // Throwing makes the mutation fail, so a null, undefined or empty id ends in `onError` and
  // nothing is marked.
  if (!id) throw new Error(`[useDeleteLog] invalid id ${id} passed to deleteLogMutation({id})`);
  await markLogAsDeleted(id);
}

/** Deletes a log of the given time on the phone at once, and tells the backend. */
export const useDeleteLog = ({ timestamp }: { timestamp: number }) =>
  useMutation({
    mutationFn: deleteLog,
    onSuccess: () => {
      Toast.show({ text1: 'Log successfully removed.', delay: 500 });
      syncDaysAfterWrite([timestamp], 0);
    },
    onError: (error, { id }) =>
      reportFailedSave(
        `[useDeleteLog] error deleting log: ${id}`,
        error,
        'Error deleting log. Try again later.',
      ),
  });
