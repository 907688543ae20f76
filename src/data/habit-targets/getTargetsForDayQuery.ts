/*
 * Requests the habit targets of one client date through a traced function and drops metrics the
 * app doesn't know. Without `includeAll`, the request sends false.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetTargetsForDay } from './graphql/GetTargetsForDay';
import { onlyKnownHabits } from './habitMetrics';

export const getTargetsForDayQuery = tracer.wrap(
  'getTargetsForDayQuery',
  async (clientDate: string, includeAll: boolean = false) => {
    const answer = await graphqlRequestClient.request(GetTargetsForDay, { clientDate, includeAll });
    return onlyKnownHabits(answer.getHabitTargetsForDay);
  },
);
