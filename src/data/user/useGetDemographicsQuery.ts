import { useQuery } from '@tanstack/react-query';

import { getDemographicsQuery } from './getDemographicsQuery';

export const DEMOGRAPHICS_QUERY_KEY = ['demographics'];
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

export const useGetDemographicsQuery = () =>
  useQuery({
    queryKey: DEMOGRAPHICS_QUERY_KEY,
    queryFn: getDemographicsQuery,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
