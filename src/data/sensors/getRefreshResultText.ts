/*
 * Turns the backend's answer to a refresh into one sentence, or null when there is nothing to say.
 * Errors are judged before counts, so an answer with `not_connected` and 0 records reads as the
 * error.
 */
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';

import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';

import type { SensorRefreshResult } from './GlucoseSource';

/** What a member reads who has asked for new readings. */
export function getRefreshResultText(result: Partial<SensorRefreshResult> | null): string | null {
  // A null answer becomes an empty object and falls through to null.
  const { error, mostRecentValue, nextAllowedScrape, recordsImported } = result ?? {};
  if (error === 'rate_limited') {
    const wait = nextAllowedScrape
      ? formatDistanceToNowStrict(nextAllowedScrape, { addSuffix: true })
      : 'in 7 minutes';
    return `Sync delayed. You can try again ${wait}.`;
  }
  if (error) return error === 'not_connected' ? 'Sensor not connected.' : 'Sync failed.';
  // 0 has to be caught before the next check, which would also take it and leave the member
  // without a word.
  if (recordsImported === 0)
    return 'Sync successful, but found no new readings. Data may be delayed by up to 15 minutes. Remember to scan before syncing.';
  if (!recordsImported) return null;
  return mostRecentValue
    ? `Sync successful, data imported through ${displayableRelativeDateTime(mostRecentValue)}`
    : 'Sync successful.';
}
