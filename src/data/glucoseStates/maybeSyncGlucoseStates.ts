/*
 * Ties the backend's glucose states to their local table. The dataset gets the request, the range
 * query and the conversion to rows, and its store and pull functions are handed on under names of
 * their own.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GlucoseStatesSchema } from '@/data/dbConfig/GlucoseStatesSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { intervalDataset } from '@/data/sync/intervalDataset';

import { getGlucoseStatesInRangeQuery } from './getGlucoseStatesInRangeQuery';
import { PaginatedGlucoseStatesInRange } from './graphql/PaginatedGlucoseStatesInRange';

const glucoseStates = intervalDataset({
  datasetType: 'glucose_states',
  table: GlucoseStatesSchema,
  rowsInRange: getGlucoseStatesInRangeQuery,
  // The days bring `fromDate` and `toDate`, the other two variables of the query.
  request: (days) =>
    graphqlRequestClient.request(PaginatedGlucoseStatesInRange, { ...days, schemaVersion: SCHEMA_VERSION }),
  // The nested peak and bottom become flat columns. A state without a peak gets undefined for both
  // peak columns, and likewise for the bottom.
  recordsOf: (answer: ResultOf<typeof PaginatedGlucoseStatesInRange>) =>
    answer.paginatedGlucoseStatesInRange.glucoseStates.map(({ peak, bottom, ...state }) => ({
      ...state,
      peakTime: peak?.time,
      peakValue: peak?.value,
      bottomTime: bottom?.time,
      bottomValue: bottom?.value,
    })),
});

export const makeGlucoseStateChangesInLocalDatabase = glucoseStates.store;
export const pullGlucoseStates = glucoseStates.pull;

export const maybeSyncGlucoseStates = (fromDate: Date, toDate: Date): void =>
  glucoseStates.startPull(fromDate, toDate);
