import { dataFetchIsLoading } from '@/data/dataFetchState';
import { syncLogs } from '@/data/logs/syncLogs';
import { usePull } from '@/data/sync/usePull';

import { useEntryById } from './useEntryById';

const pullLogs = () => syncLogs(false);

/**
 * Follows the log that a link or a push message names. It can be newer than the last sync: one that the phone
 * lacks is asked for, and counts as missing only when the backend did not bring it either.
 */
export function useLinkedEntry(id: string) {
  const entry = useEntryById(id);
  const isLacking = !entry.isLoading && !entry.value;
  const pull = usePull(`log ${id}`, pullLogs, 0, 0, isLacking);
  return {
    ...(isLacking && pull.isPending ? dataFetchIsLoading<NonNullable<typeof entry.value>>() : entry),
    /** Where it could not be asked for. */
    onTryAgain: isLacking && pull.isLoadingError ? pull.refetch : undefined,
  };
}
