import { reloadAppAsync } from 'expo';

import { forgetMember } from '@/data/session/forgetMember';
import { logger } from '@/lib/instrumentation/logger';
import { withTimeout } from '@/lib/promiseHelper';

/** Whatever has failed may also keep the stores from being emptied. */
const LONGEST_WAIT_MS = 10_000;

/** Starts the app anew with nothing on the phone but what was not sent yet, which signs the member out. */
export async function reloadApp(): Promise<void> {
  logger.info('[ErrorBoundary] Clearing app caches before reload');
  let isCleared = true;
  const onError = (error: unknown) => {
    isCleared = false;
    logger.error('[ErrorBoundary] Error clearing caches', { error });
  };
  await withTimeout(forgetMember({ keepsUnsent: true, onError }), LONGEST_WAIT_MS, 'No end').catch(onError);
  if (isCleared) logger.info('[ErrorBoundary] Caches cleared successfully, reloading app');
  await reloadAppAsync();
}
