import { useEffect, useState } from 'react';

import { dataFetchIsLoading, type DataFetchState } from '@/data/dataFetchState';
import { syncLogs } from '@/data/logs/syncLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';

import type { UiEntry } from './UiEntry';
import { useEntryById } from './useEntryById';

/**
 * Follows the log that a link or a push message names. It can be newer than the last sync: one that the phone
 * lacks is asked for, and counts as missing only when the backend did not bring it either.
 */
export function useLinkedEntry(id: string): DataFetchState<UiEntry> {
  const entry = useEntryById(id);
  const [settledId, setSettledId] = useState<string>();
  if (entry.value && settledId !== id) setSettledId(id);
  const isAwaited = !entry.isLoading && !entry.value && settledId !== id;
  useEffect(() => {
    if (!isAwaited) return;
    let isCurrent = true;
    const pull = syncLogs(false);
    syncInBackground('logs_zones', pull);
    const end = () => isCurrent && setSettledId(id);
    pull.then(end, end);
    return () => {
      isCurrent = false;
    };
  }, [id, isAwaited]);
  return isAwaited ? dataFetchIsLoading() : entry;
}
