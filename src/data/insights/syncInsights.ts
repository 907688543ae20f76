/*
 * Asks the backend for the insights of a span of days, turns each into a flat row and upserts the
 * rows into the local table. The dataset object passes that step and its limits to the shared
 * windowed sync, while other callers can run a single span directly.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { database } from '@/data/dbConfig/database';
import { InsightsSchema } from '@/data/dbConfig/InsightsSchema';
import type { LookupDirection } from '@/data/gql/enums';
import type { SyncResult } from '@/data/sync/SyncResult';
import { syncWindowedDataset } from '@/data/sync/syncWindowedDataset';
import { upsertRecords } from '@/data/sync/upsertRecords';
import type { WindowedDataset } from '@/data/sync/WindowedDataset';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { PaginatedInsightsInRange } from './graphql/PaginatedInsightsInRange';
import { getMostRecentInsightsRecordByUpdatedAt } from './insightQueries';

type Insight = ResultOf<typeof PaginatedInsightsInRange>['paginatedInsightsInRange']['insights'][number];

/**
 * The two structured fields become JSON text, and null when absent. A missing client date becomes
 * an empty string, so the row has a string there in either case.
 */
const toRow = ({ metadata, interactions, clientDate, ...insight }: Insight) => ({
  ...insight,
  metadata: metadata ? JSON.stringify(metadata) : null,
  interactions: interactions ? JSON.stringify(interactions) : null,
  clientDate: clientDate ?? '',
});

/** Pulls the insights of the days. Those that are new to this phone count as created. */
export async function syncInsightsPerBatch(
  lookupDirection: LookupDirection,
  from: Date,
  to: Date,
): Promise<SyncResult> {
  // Read before the await, so that the upsert receives the value from before the request; read
  // later, it would already include changes made while the answer was under way.
  const resetsBefore = database.resets;
  const answer = await graphqlRequestClient.request(PaginatedInsightsInRange, {
    fromDate: formatDate(from),
    toDate: formatDate(to),
    lookupDirection,
  });
  const records = answer.paginatedInsightsInRange.insights.map(toRow);
  return upsertRecords(InsightsSchema, records, resetsBefore);
}

/**
 * Date.UTC counts months from zero, so the backward limit is midnight UTC on 1 January 2025.
 */
const insights: WindowedDataset = {
  name: 'insights',
  syncPerBatch: syncInsightsPerBatch,
  maxBatchIterations: 2,
  daysToSync: 15,
  syncControlFlagFrom: SyncControlFlags.INSIGHTS_FETCHED_FROM,
  syncControlFlagTo: SyncControlFlags.INSIGHTS_FETCHED_TO,
  mostRecentRecordByUpdatedAt: getMostRecentInsightsRecordByUpdatedAt,
  syncBackwardsUntil: Date.UTC(2025, 0, 1),
};

export const syncInsights = (forwardsOnly = true) => syncWindowedDataset(insights, forwardsOnly);
