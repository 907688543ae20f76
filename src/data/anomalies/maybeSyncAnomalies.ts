/*
 * Connects the anomalies on the phone with those of the backend. intervalDataset gets the table,
 * the local query for a range, the request and the way to read its answer, and returns the
 * functions exported at the end. readAnomalies uses the same request and reader but only returns
 * what the backend says.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { AnomaliesSchema } from '@/data/dbConfig/AnomaliesSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { intervalDataset } from '@/data/sync/intervalDataset';

import { getAnomaliesInRangeQuery } from './getAnomaliesInRangeQuery';
import { PaginatedAnomaliesInRange } from './graphql/PaginatedAnomaliesInRange';

/**
 * Adds the schema version for both paths, so that callers pass nothing but the days.
 */
const request = (days: { fromDate: string; toDate: string }) =>
  graphqlRequestClient.request(PaginatedAnomaliesInRange, { ...days, schemaVersion: SCHEMA_VERSION });

const recordsOf = (answer: ResultOf<typeof PaginatedAnomaliesInRange>) =>
  answer.paginatedAnomaliesInRange.anomalies;

/** Those of the days as the backend has them. */
export const readAnomalies = async (days: Parameters<typeof request>[0]) => recordsOf(await request(days));

const anomalies = intervalDataset({
  datasetType: 'anomalies',
  table: AnomaliesSchema,
  rowsInRange: getAnomaliesInRangeQuery,
  request,
  recordsOf,
});

export const makeAnomaliesChangesInLocalDatabase = anomalies.store;
export const pullAnomalies = anomalies.pull;
export const maybeSyncAnomalies = anomalies.startPull;
