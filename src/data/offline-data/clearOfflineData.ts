import { reloadAppAsync } from 'expo';

import { clearQueryCache } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';

import { countUnsentEntries, sendUnsentEntries } from './unsentEntries';

/**
 * Throws away what the backend has too, and starts the app anew, which loads it again. Entries and photos that are only on
 * this phone are sent first. As long as some are not sent nothing is thrown away, and the answer says how many there are.
 */
export async function clearOfflineData(): Promise<{ unsent: number }> {
  await sendUnsentEntries();
  const unsent = await database.write(async (writer) => {
    const count = await countUnsentEntries();
    if (count === 0) await writer.reset();
    return count;
  });
  if (unsent > 0) return { unsent };
  await clearQueryCache();
  await reloadAppAsync();
  return { unsent };
}
