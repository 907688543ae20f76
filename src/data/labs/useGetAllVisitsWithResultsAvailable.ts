/*
 * Fetches the visits that have results, through a traced request, and keeps them under one fixed
 * query key, so that components using the hook read the same cache entry. useLabVisitOptions sorts
 * and labels this list for a choice of visits.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllVisitsWithResultsAvailable } from './graphql/GetAllVisitsWithResultsAvailable';
import { labQueryOptions } from './labQueryOptions';

const getAllVisitsWithResultsAvailable = tracer.wrap(
  'getAllVisitsWithResultsAvailable',
  async () =>
    (await graphqlRequestClient.request(GetAllVisitsWithResultsAvailable)).getAllVisitsWithResultsAvailable,
);

export const useGetAllVisitsWithResultsAvailable = () =>
  useQuery(
    labQueryOptions(['allVisitsWithResultsAvailable'], getAllVisitsWithResultsAvailable, {
      hook: 'useGetAllVisitsWithResultsAvailable',
      what: 'all visits with results available',
    }),
  );
