/*
 * Asks for the member's check-ins that match the input, under a trace name, and hands back the
 * content of the reply's one field.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetCheckInInputV2 } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetCheckInsForUserV2 } from './graphql/GetCheckInsForUserV2';

export const getCheckInsForUserQuery = tracer.wrap(
  'getCheckInsForUserQueryV2',
  async (input: GetCheckInInputV2) => {
    const answer = await graphqlRequestClient.request(GetCheckInsForUserV2, { input });
    return answer.getCheckInsForUserV2;
  },
);
