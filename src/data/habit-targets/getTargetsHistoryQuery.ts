import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetTargetAttainmentHistory } from './graphql/GetTargetAttainmentHistory';

/** Targets, measured values and streaks between two days, both included. */
export const getTargetsHistoryQuery = tracer.wrap(
  'getTargetsHistoryQuery',
  (startDate: string, endDate: string) =>
    graphqlRequestClient.request(GetTargetAttainmentHistory, { startDate, endDate }),
);
