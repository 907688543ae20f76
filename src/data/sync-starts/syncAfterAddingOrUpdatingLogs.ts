/*
 * Sends the pending logs, pulls the logs, and then refreshes each changed day, one after another.
 * The order matters, as what is pulled for a day follows from its logs, which the backend must
 * have first. The count of database resets is read at the start and compared again after the
 * sending and before each day, so that a sync begun in one session does not go on in an emptied
 * database.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { subDays } from 'date-fns/subDays';

import { maybeSyncAnomalies } from '@/data/anomalies/maybeSyncAnomalies';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { database } from '@/data/dbConfig/database';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { maybeSyncGlucoseStates } from '@/data/glucoseStates/maybeSyncGlucoseStates';
import { invalidateHabitTargetsForDate } from '@/data/habit-targets/cachedHabits';
import { maybeSyncIgnoredGlucose } from '@/data/ignoredGlucose/maybeSyncIgnoredGlucose';
import { syncImages } from '@/data/images/ImagesSynchronizer';
import { refetchInsightsByClientDateRange } from '@/data/insights/insightsQueryKeys';
import { pollForInsights } from '@/data/insights/pollForInsights';
import { noteChangedLogs } from '@/data/logs/changedDays';
import { syncLogs } from '@/data/logs/syncLogs';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

/** The backend has worked a change into the glucose a moment after the rest. */
const GLUCOSE_DELAY_MS = 1000;

/**
 * Brings days up to date whose logs have changed, or may have: sends what the phone has, and pulls the logs and all that
 * follows from them.
 */
export async function syncAfterAddingOrUpdatingLogs(dates: readonly (Date | number)[]): Promise<void> {
  // Read before the first await, or a reset during the sending would go unnoticed.
  const resets = database.resets;
  // Times become days here, so 03:00 and 03:01 on 15 June and noon on 18 June give two days to
  // refresh, in order of first appearance.
  const dedupedDates = [...new Set(dates.map((date) => formatDate(date)))];
  logger.debug('[syncAfterAddingOrUpdatingLogs] Syncing after adding or updating logs in dates', {
    dedupedDates,
  });
  noteChangedLogs(dates);
  await syncPendingLogs();
  database.requireNoResetSince(resets);
  await syncLogs(true);
  // Neither the images nor the insights are waited for, so slow ones do not hold up the days.
  syncInBackground('images', syncImages());
  pollForInsights(true);
  for (const date of dedupedDates) {
    database.requireNoResetSince(resets);
    await refreshDay(date);
  }
}

async function refreshDay(date: string): Promise<void> {
  const from = parseDate(date);
  const to = endOfDay(from);
  invalidateHabitTargetsForDate(date);
  maybeSyncGlucoseStates(from, to);
  maybeSyncAnomalies(from, to, true);
  maybeSyncIgnoredGlucose(from, to, true);
  // The one pull that is awaited. It reaches a day to each side: for 15 June it asks for 14 to 16
  // June.
  await maybeSyncDayStats(subDays(from, 1), addDays(from, 1), true);
  // The delay is counted from when the day statistics have come, and the caller does not wait for
  // it.
  setTimeout(() => syncInBackground('glucose', maybeSyncGlucose(from, to, true, true)), GLUCOSE_DELAY_MS);
  void refetchInsightsByClientDateRange({ startClientDate: date, endClientDate: date });
}
