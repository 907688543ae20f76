import { useQuery } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';

import { getDemographicsQuery } from './getDemographicsQuery';

export const DEMOGRAPHICS_QUERY_KEY = ['demographics'];
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

const DEMOGRAPHICS_QUERY = {
  queryKey: DEMOGRAPHICS_QUERY_KEY,
  queryFn: getDemographicsQuery,
  staleTime: STALE_AFTER_MS,
  gcTime: FORGET_AFTER_MS,
};

export const useGetDemographicsQuery = () => useQuery(DEMOGRAPHICS_QUERY);

/** For what rests on them: it waits for them, and fails without them. */
export const fetchDemographics = () => queryClient.fetchQuery(DEMOGRAPHICS_QUERY);
