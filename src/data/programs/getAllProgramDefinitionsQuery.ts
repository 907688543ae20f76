import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllProgramDefinitions } from './graphql/GetAllProgramDefinitions';

/** All programs that the backend offers. */
export const getAllProgramDefinitionsQuery = tracer.wrap('getAllProgramDefinitionsQuery', async () => {
  const { allProgramDefinitions } = await graphqlRequestClient.request(GetAllProgramDefinitions);
  return allProgramDefinitions;
});

/** For whoever can do with those that the phone has. */
export const PROGRAM_DEFINITIONS_QUERY = {
  queryKey: ['allProgramDefinitions'],
  queryFn: getAllProgramDefinitionsQuery,
  staleTime: HOUR_MS,
};
