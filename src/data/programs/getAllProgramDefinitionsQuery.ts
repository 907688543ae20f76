import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllProgramDefinitions } from './graphql/GetAllProgramDefinitions';

export const ALL_PROGRAM_DEFINITIONS_QUERY_KEY = ['allProgramDefinitions'];

/** All programs that the backend offers. */
export const getAllProgramDefinitionsQuery = tracer.wrap('getAllProgramDefinitionsQuery', async () => {
  const { allProgramDefinitions } = await graphqlRequestClient.request(GetAllProgramDefinitions);
  return allProgramDefinitions;
});
