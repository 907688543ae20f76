/*
 * Fetches the answers for the asked days and types, traced and unwrapped. createCheckInResponse
 * uses it to find an answer whose confirmation did not come back.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetCheckInInputV2 } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { CheckInGetUserResponsesV2 } from './graphql/CheckInGetUserResponsesV2';

export const getUserCheckInResponsesQuery = tracer.wrap(
  'getUserCheckInResponsesQuery',
  async (input: GetCheckInInputV2) => {
    const answer = await graphqlRequestClient.request(CheckInGetUserResponsesV2, { input });
    return answer.checkInGetUserResponsesV2;
  },
);
