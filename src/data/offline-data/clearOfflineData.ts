import { reloadAppAsync } from 'expo';

import { clearQueryCache } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { getPendingForSyncLogs } from '@/data/logs/logQueries';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';

/**
 * Throws away what the backend has too, and starts the app anew, which loads it again. Entries that are only on this
 * phone are sent first. As long as some are not sent nothing is thrown away, and the answer says how many there are.
 */
export async function clearOfflineData(): Promise<{ unsent: number }> {
  await syncPendingLogs().catch(() => {}); // what could not be sent is counted below
  const unsent = await database.write(async (writer) => {
    const pending = await getPendingForSyncLogs();
    if (pending.length === 0) await writer.reset();
    return pending.length;
  });
  if (unsent > 0) return { unsent };
  await clearQueryCache();
  await reloadAppAsync();
  return { unsent };
}
