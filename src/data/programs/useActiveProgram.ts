import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { ProgramType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetActiveProgram } from './graphql/GetActiveProgram';
import { mapGraphQLDefinitionToLocal, type ProgramDefinition } from './ProgramDefinition';
import { mapGraphQLGoalToLocal, type ProgramGoal } from './ProgramGoal';

export const ACTIVE_PROGRAM_QUERY_KEY = ['activeProgram'];
const STALE_AFTER_MS = 5 * 60_000;

export interface ActiveProgram {
  programType: ProgramType;
  definition: ProgramDefinition;
  /** "yyyy-MM-dd" */
  startDate: string | null;
  /** The open program has none. */
  goal: ProgramGoal | null;
}

export const getActiveProgramQuery = tracer.wrap('getActiveProgramQuery', async () => {
  const { activeProgram } = await graphqlRequestClient.request(GetActiveProgram);
  return activeProgram ?? null;
});

/** The program that the member follows; null when there is none, or while it is not known. */
export function useActiveProgram() {
  // Named one by one, or whoever asks would be drawn anew at each request.
  const { data, isError, isFetched, isLoading, isLoadingError, isPending, isSuccess, refetch } = useQuery({
    queryKey: ACTIVE_PROGRAM_QUERY_KEY,
    queryFn: getActiveProgramQuery,
    staleTime: STALE_AFTER_MS,
  });
  const program = useMemo<ActiveProgram | null>(
    () =>
      data
        ? {
            programType: data.type,
            definition: mapGraphQLDefinitionToLocal(data.definition),
            startDate: data.startDate ?? null,
            goal: data.goal ? mapGraphQLGoalToLocal(data.goal) : null,
          }
        : null,
    [data],
  );
  return {
    data: program,
    isError,
    isFetched,
    isLoading,
    isLoadingError,
    isPending,
    isSuccess,
    refetch,
  };
}
