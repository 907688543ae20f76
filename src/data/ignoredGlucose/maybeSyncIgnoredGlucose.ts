/*
 * Describes the ignored glucose stretches to `intervalDataset` and exports the functions it gives
 * back for storing and pulling them. The description names the table, the query for the stored
 * rows, the request for a span of days and the place of the records in the answer.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { IgnoredGlucoseSchema } from '@/data/dbConfig/IgnoredGlucoseSchema';
import { intervalDataset } from '@/data/sync/intervalDataset';

import { getIgnoredGlucoseInRangeQuery } from './getIgnoredGlucoseInRangeQuery';
import { PaginatedGlucoseExclusionsInRange } from './graphql/PaginatedGlucoseExclusionsInRange';

const ignoredGlucose = intervalDataset({
  datasetType: 'ignored_glucose',
  table: IgnoredGlucoseSchema,
  rowsInRange: getIgnoredGlucoseInRangeQuery,
  request: (days) => graphqlRequestClient.request(PaginatedGlucoseExclusionsInRange, days),
  recordsOf: (answer: ResultOf<typeof PaginatedGlucoseExclusionsInRange>) =>
    answer.paginatedGlucoseExclusionsInRange.exclusions,
});

export const makeIgnoredGlucoseChangesInLocalDatabase = ignoredGlucose.store;
export const pullIgnoredGlucose = ignoredGlucose.pull;
export const maybeSyncIgnoredGlucose = ignoredGlucose.startPull;
