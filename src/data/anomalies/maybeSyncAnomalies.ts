import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { AnomaliesSchema } from '@/data/dbConfig/AnomaliesSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { intervalDataset } from '@/data/sync/intervalDataset';

import { getAnomaliesInRangeQuery } from './getAnomaliesInRangeQuery';
import { PaginatedAnomaliesInRange } from './graphql/PaginatedAnomaliesInRange';

const anomalies = intervalDataset({
  datasetType: 'anomalies',
  table: AnomaliesSchema,
  rowsInRange: getAnomaliesInRangeQuery,
  request: (days) =>
    graphqlRequestClient.request(PaginatedAnomaliesInRange, { ...days, schemaVersion: SCHEMA_VERSION }),
  recordsOf: (answer: ResultOf<typeof PaginatedAnomaliesInRange>) =>
    answer.paginatedAnomaliesInRange.anomalies,
});

export const makeAnomaliesChangesInLocalDatabase = anomalies.store;
export const maybeSyncAnomalies = anomalies.startPull;
