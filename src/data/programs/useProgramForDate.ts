/*
 * Looks up which program applied on a given day and turns the answer into local types. The date is
 * part of the cache key, so each day has its own entry. The raw answer is what is cached; the hook
 * maps it afterwards.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetProgramForDate } from './graphql/GetProgramForDate';
import { mapGraphQLDefinitionToLocal } from './ProgramDefinition';
import { mapGraphQLGoalToLocal } from './ProgramGoal';

/**
 * The beginning of each day's key: invalidating it reaches the entries of all dates.
 */
export const PROGRAM_FOR_DATE_QUERY_KEY = ['programForDate'];
const STALE_AFTER_MS = 10 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

export const getProgramForDateQuery = tracer.wrap('getProgramForDateQuery', async (date: string) => {
  const { programForDate } = await graphqlRequestClient.request(GetProgramForDate, { date });
  return programForDate ?? null;
});

/** The program that the member followed on that day ("yyyy-MM-dd"), null without one. */
export function useProgramForDate(date: string) {
  // An empty date keeps the query from running, and the hook then gives null without an error.
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: [...PROGRAM_FOR_DATE_QUERY_KEY, date],
    queryFn: () => getProgramForDateQuery(date),
    enabled: Boolean(date),
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  // Keeps the same object until the cached answer changes, so effects can depend on it.
  const program = useMemo(
    () =>
      data
        ? {
            programType: data.type,
            definition: mapGraphQLDefinitionToLocal(data.definition),
            startDate: data.startDate,
            endDate: data.endDate ?? null,
            goal: data.goal ? mapGraphQLGoalToLocal(data.goal) : null,
          }
        : null,
    [data],
  );
  return { data: program, isLoading, error, refetch };
}
