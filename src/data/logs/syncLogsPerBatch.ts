/*
 * Fetches the logs of one window and hands them to the local store. The start of the request
 * travels with the answer, so that the store can tell which rows have changed in between.
 */
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { LookupDirection } from '@/data/gql/enums';
import type { SyncResult } from '@/data/sync/SyncResult';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { beginRequest } from './endedPushes';
import { getDebugLogTypesAndCounts } from './getDebugLogTypesAndCounts';
import { syncLogsQuery } from './graphql/PaginatedLogsInRange';
import { upsertLogsFromRawObject } from './upsertLogsFromRawObject';

/** Pulls the logs of one window. */
export const syncLogsPerBatch = tracer.wrap(
  'syncLogsPerBatch',
  async (direction: LookupDirection, from: Date, to: Date): Promise<SyncResult> => {
    // Taken before the query, so that a row whose push ends while the answer is on its way is left
    // alone by the store.
    const begun = beginRequest();
    const answer = await syncLogsQuery(from, to, direction, SCHEMA_VERSION);
    const fetchedTo = await getSyncControlFlagAsNumber(SyncControlFlags.LOGS_FETCHED_TO);
    // Only a forwards pull drops logs that were last changed before the flag; a backwards one
    // keeps the whole window.
    const logs = answer.paginatedLogsInRange.logs.filter(
      ({ updatedAt }) => direction === LookupDirection.Backwards || updatedAt >= fetchedTo,
    );
    const context = { logCounts: { total: logs.length, byType: getDebugLogTypesAndCounts(logs) } };
    logger.debug(`[syncLogsPerBatch] BEFORE syncing logs ${direction} ${logs.length}`, context);
    await upsertLogsFromRawObject(logs, begun);
    logger.debug(`[syncLogsPerBatch] SUCCESS syncing logs ${direction} per batch`, context);
    // Each log that was kept counts as created, even if it only updated a row.
    return { created: logs.length, updated: 0, deleted: 0 };
  },
);
