import { reloadAppAsync } from 'expo';

import { clearQueryCache } from '@/data/backend/queryClient';
import { Storage } from '@/lib/auth/Storage';
import { logger } from '@/lib/instrumentation/logger';
import { AppStorage } from '@/lib/storage/AppStorage';
import { asyncStorage } from '@/platform/asyncStorage';

/** Starts the app anew with empty stores, which signs the member out. The database keeps its rows. */
export async function reloadApp(): Promise<void> {
  logger.info('[ErrorBoundary] Clearing app caches before reload');
  try {
    await Promise.all([clearQueryCache(), asyncStorage.clear(), Storage.forget()]);
    AppStorage.clearDb();
    logger.info('[ErrorBoundary] Caches cleared successfully, reloading app');
  } catch (error) {
    logger.error('[ErrorBoundary] Error clearing caches', { error });
  }
  await reloadAppAsync();
}
