import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetBiologicalAge } from './graphql/GetBiologicalAge';
import { labQueryOptions } from './labQueryOptions';

const getBiologicalAge = tracer.wrap(
  'getBiologicalAge',
  async () => (await graphqlRequestClient.request(GetBiologicalAge)).calculateBiologicalAge,
);

/** The backend can work it out only for a member whose date of birth and sex it knows. */
export const useGetBiologicalAge = (enabled = true) =>
  useQuery({
    ...labQueryOptions(['biologicalAge'], getBiologicalAge, {
      hook: 'useGetBiologicalAge',
      what: 'biological age',
    }),
    enabled,
  });
