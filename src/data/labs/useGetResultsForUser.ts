import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetResultsForUser } from './graphql/GetResultsForUser';
import { labQueryOptions } from './labQueryOptions';

const getResultsForUser = tracer.wrap(
  'getResultsForUser',
  async (visitId?: string) =>
    (await graphqlRequestClient.request(GetResultsForUser, { visitId })).getResultsForUser,
);

/** The results of one visit; without one, of all. */
export const useGetResultsForUser = (visitId?: string) =>
  useQuery(
    labQueryOptions(['resultsForUser', visitId], () => getResultsForUser(visitId), {
      hook: 'useGetResultsForUser',
      what: 'results for user',
    }),
  );
