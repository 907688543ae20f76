/*
 * Asks the backend for the readings of one metric type between two dates and hands back the bare
 * list of metrics. The type of that list is derived from the query document, so a field dropped
 * from the selection there becomes a type error where it is read.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import type { HealthMetricType } from '@/data/gql/enums';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { PaginatedHealthMetricsInRange } from './graphql/PaginatedHealthMetricsInRange';

export type HealthMetrics = ResultOf<
  typeof PaginatedHealthMetricsInRange
>['paginatedHealthMetricsInRange']['metrics'];

export async function syncMetricsQuery(
  type: HealthMetricType,
  fromDate: Date,
  toDate: Date,
): Promise<HealthMetrics> {
  // Nothing is caught here, so a failed request rejects to the caller.
  const answer = await graphqlRequestClient.request(PaginatedHealthMetricsInRange, {
    type,
    fromDate: formatDate(fromDate),
    toDate: formatDate(toDate),
    schemaVersion: SCHEMA_VERSION,
  });
  return answer.paginatedHealthMetricsInRange.metrics;
}
