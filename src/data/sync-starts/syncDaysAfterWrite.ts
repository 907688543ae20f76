import { BackendError } from '@/data/backend/BackendError';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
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

/** The same for a write that may have failed: perhaps only its answer was lost. Not for one that was refused or never sent. */
export function syncDaysUnlessRefused(error: unknown, timestamps: readonly number[], delay?: number): void {
  if (!error || (error instanceof BackendError && mayHaveWorked(error)))
    syncDaysAfterWrite(timestamps, delay);
}
