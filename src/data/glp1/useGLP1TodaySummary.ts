/*
 * Loads the backend's summary of the day and keeps it under one fixed cache key. The answer passes
 * through toTodaySummary, which narrows its action id to the known actions, before the hook hands
 * it out as summary. invalidateGLP1TodaySummary marks that same entry stale, which also refetches
 * it wherever it is in use at that moment.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { GetGlp1TodaySummaryQuery } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetGLP1TodaySummary } from './graphql/GetGLP1TodaySummary';

export const GLP1_TODAY_SUMMARY_QUERY_KEY = ['glp1TodaySummary'];
const STALE_AFTER_MS = 60_000;

type BackendSummary = NonNullable<GetGlp1TodaySummaryQuery['glp1TodaySummary']>;

const ACTIONS = ['log_glp1_dose', 'weigh_in', 'log_food'] as const;
export type GLP1ActionId = (typeof ACTIONS)[number];

/** What the backend has to say about the day. */
export interface GLP1TodaySummaryData extends Omit<BackendSummary, 'actionId'> {
  /** Where the next step leads. */
  actionId: GLP1ActionId | null;
}

/**
 * Ids are compared in lower case, so "WEIGH_IN" becomes "weigh_in"; a missing or unknown id
 * becomes null, and code that switches on the type meets no other value.
 */
const toTodaySummary = (summary: BackendSummary): GLP1TodaySummaryData => ({
  ...summary,
  actionId: ACTIONS.find((known) => known === summary.actionId?.toLowerCase()) ?? null,
});

const getGLP1TodaySummaryQuery = tracer.wrap('getGLP1TodaySummaryQuery', async () => {
  const { glp1TodaySummary } = await graphqlRequestClient.request(GetGLP1TodaySummary);
  // Throwing makes an empty answer a failed query, so the hook reports isError instead of a
  // success without a summary.
  if (!glp1TodaySummary) throw new Error('The backend has no summary of the day.');
  return toTodaySummary(glp1TodaySummary);
});

export const invalidateGLP1TodaySummary = (): void =>
  void queryClient.invalidateQueries({ queryKey: GLP1_TODAY_SUMMARY_QUERY_KEY });

export function useGLP1TodaySummary(enabled = true) {
  const { data, isLoading, isFetching, isError, refetch } = useQuery({
    queryKey: GLP1_TODAY_SUMMARY_QUERY_KEY,
    queryFn: getGLP1TodaySummaryQuery,
    staleTime: STALE_AFTER_MS,
    enabled,
  });
  return { summary: data, isLoading, isFetching, isError, refetch };
}
