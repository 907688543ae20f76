/*
 * Fetches the results of one biomarker through a traced request. The biomarker's key is part of
 * the query key, so that biomarkers do not overwrite one another in the cache. With an empty key
 * the query is disabled and fetches nothing by itself until a key is given.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllResultsForBiomarker } from './graphql/GetAllResultsForBiomarker';
import { labQueryOptions } from './labQueryOptions';

const getAllResultsForBiomarker = tracer.wrap(
  'getAllResultsForBiomarker',
  async (biomarkerKey: string) =>
    (await graphqlRequestClient.request(GetAllResultsForBiomarker, { biomarkerKey }))
      .getAllResultsForBiomarker,
);

/** One biomarker over all visits. */
export const useGetAllResultsForBiomarker = (biomarkerKey: string) =>
  useQuery({
    ...labQueryOptions(
      ['allResultsForBiomarker', biomarkerKey],
      () => getAllResultsForBiomarker(biomarkerKey),
      {
        hook: 'useGetAllResultsForBiomarker',
        what: 'all results for biomarker',
        context: { biomarkerKey },
      },
    ),
    enabled: !!biomarkerKey,
  });
