import { LookupDirection } from '@/data/gql/enums';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';

import { syncInsightsPerBatch } from './syncInsights';

/** The backend has stored a change a moment after it has answered. */
const DELAY_MS = 500;

/** Pulls what the backend has written or changed within the last hour. */
export async function syncRecentInsights() {
  await delay(DELAY_MS);
  return syncInsightsPerBatch(LookupDirection.Forwards, new Date(Date.now() - HOUR_MS), new Date());
}
