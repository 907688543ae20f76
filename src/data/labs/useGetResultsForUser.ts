import { useQuery, useQueryClient } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetResultsForUser } from './graphql/GetResultsForUser';
import { labQueryOptions } from './labQueryOptions';
import type { BiomarkerResult } from './labRecords';

const getResultsForUser = tracer.wrap(
  'getResultsForUser',
  async (visitId?: string) =>
    (await graphqlRequestClient.request(GetResultsForUser, { visitId })).getResultsForUser,
);

const keyOf = (visitId?: string) => ['resultsForUser', visitId];

/** The results of one visit; without one, of all. A visit shows at once when all results are known already. */
export function useGetResultsForUser(visitId?: string) {
  const queryClient = useQueryClient();
  return useQuery({
    ...labQueryOptions(keyOf(visitId), () => getResultsForUser(visitId), {
      hook: 'useGetResultsForUser',
      what: 'results for user',
    }),
    initialData: () => {
      const known = queryClient.getQueryData<BiomarkerResult[]>(keyOf());
      const ofVisit = known?.filter((result) => result.visitId === visitId);
      // A visit of which nothing is known may have come since: it is not one without results.
      return ofVisit?.length ? ofVisit : undefined;
    },
    // It is asked for all the same; what is known stays when that fails.
    initialDataUpdatedAt: 0,
  });
}
