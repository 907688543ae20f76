/*
 * Sends the creation, change and deletion of a check-in answer to the backend. Each function runs
 * its GraphQL document through the shared client under a trace name and unwraps the one field of
 * the reply. Nothing is caught here: a failed request rejects, and createCheckInResponse relies on
 * that to remember an answer that may have arrived.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { CheckInCreateResponseInputV2, CheckInUpdateResponseInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { CheckInCreateResponseV2 } from './graphql/CheckInCreateResponseV2';
import { CheckInDeleteResponse } from './graphql/CheckInDeleteResponse';
import { CheckInUpdateResponseV2 } from './graphql/CheckInUpdateResponseV2';

export const createCheckInResponseMutation = tracer.wrap(
  'createCheckInResponseMutationV2',
  async (input: CheckInCreateResponseInputV2) => {
    const answer = await graphqlRequestClient.request(CheckInCreateResponseV2, { input });
    return answer.checkInCreateResponseV2;
  },
);

export const updateCheckInResponseMutation = tracer.wrap(
  'updateCheckInResponseMutation',
  async (input: CheckInUpdateResponseInput) => {
    const answer = await graphqlRequestClient.request(CheckInUpdateResponseV2, { input });
    return answer.checkInUpdateResponseV2;
  },
);

/**
 * Takes the bare id of the answer, where the other two take an input object.
 */
export const deleteCheckInResponseMutation = tracer.wrap(
  'deleteCheckInResponseMutation',
  async (id: string) => {
    const answer = await graphqlRequestClient.request(CheckInDeleteResponse, { id });
    return answer.checkInDeleteResponse;
  },
);
