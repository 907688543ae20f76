import { syncInBackground } from '@/data/sync/syncInBackground';
import { watchSignOut } from '@/lib/auth/watchSignOut';

import { syncAfterAddingOrUpdatingLogs } from './syncAfterAddingOrUpdatingLogs';

/**
 * Syncs the days of these times a moment later, when the screen that wrote has closed. It outlives that screen,
 * but not the member's session.
 */
export function syncDaysAfterWrite(timestamps: readonly number[], delay = 500): void {
  const isStillSignedIn = watchSignOut();
  setTimeout(() => {
    if (isStillSignedIn()) syncInBackground('changed logs', syncAfterAddingOrUpdatingLogs(timestamps));
  }, delay);
}
