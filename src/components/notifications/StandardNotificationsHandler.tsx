/*
 * Connects the push listener to what the app does: a tap goes to handleUserTappedRemoteMessage,
 * and a data message received while the app is open starts a sync of logs in the background.
 */
import { startOfToday } from 'date-fns/startOfToday';

import { invalidateProgramCaches } from '@/data/programs/invalidateProgramCaches';
import { useSession } from '@/data/session/useSession';
import { syncAfterAddingOrUpdatingLogs } from '@/data/sync-starts/syncAfterAddingOrUpdatingLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { logger } from '@/lib/instrumentation/logger';

import { handleUserTappedRemoteMessage } from './handleUserTappedRemoteMessage';
import { NotificationsHandler } from './NotificationsHandler';
import { type DataMessageKind, daysOfChangedLog } from './readDataMessage';

/** The backend tells that something of the member has changed: the phone pulls the days that it touches. */
function refresh(kind: DataMessageKind, data: Record<string, unknown>): void {
  // A message can still arrive after a sign-out, when there is no member to sync for.
  if (!useSession.getState().loggedIn) return;
  if (kind === 'program_updated') invalidateProgramCaches();
  // Only a changed log tells its days; for the other kinds today is enough to pull.
  const dates = kind === 'health_log_updated' ? daysOfChangedLog(data) : [startOfToday()];
  syncInBackground('logs', syncAfterAddingOrUpdatingLogs(dates));
  // Logs the names of the fields, not their values, as they concern the member's health.
  if (kind === 'health_log_updated')
    logger.debug('[NotificationsHandler] handleRemoteMessage - health_log_updated', {
      metadata: { dates, fields: Object.keys(data) },
    });
}

/** What the app does with push messages. */
export const StandardNotificationsHandler = () => (
  <NotificationsHandler onMessage={refresh} onMessageOpenedApp={handleUserTappedRemoteMessage} />
);
