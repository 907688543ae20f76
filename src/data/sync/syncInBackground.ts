import { DatabaseWasResetError } from '@/lib/database/Database';

import { logSyncError } from './logSyncError';

/** For pulls that nobody waits for: their rows reach the screens through the local database, a failure reaches the log. */
export function syncInBackground(dataset: string, pull: Promise<unknown>): void {
  pull.catch((error: unknown) => {
    if (error instanceof DatabaseWasResetError) return;
    logSyncError(error instanceof Error ? error.message : undefined, dataset, '[syncInBackground]');
  });
}
