import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import type { ProgramType } from '@/data/gql/enums';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import {
  ALL_PROGRAM_DEFINITIONS_QUERY_KEY,
  getAllProgramDefinitionsQuery,
} from './getAllProgramDefinitionsQuery';
import {
  getHabitsForProgram,
  mapGraphQLDefinitionToLocal,
  type ProgramDefinition,
} from './ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from './programTypes';

const STALE_AFTER_MS = 60 * 60_000;
const NONE: ProgramDefinition[] = [];

/** The programs that the member can choose, in the backend's order. */
export function useProgramDefinitions() {
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: ALL_PROGRAM_DEFINITIONS_QUERY_KEY,
    queryFn: getAllProgramDefinitionsQuery,
    staleTime: STALE_AFTER_MS,
  });
  const isGlp1Offered = useFeatureFlag('glp1-program-enabled') === true;
  const definitions = useMemo(
    () =>
      data
        ?.map(mapGraphQLDefinitionToLocal)
        .filter(({ programType }) => isGlp1Offered || programType !== GLP1_PROGRAM_TYPE) ?? NONE,
    [data, isGlp1Offered],
  );
  return { data: definitions, isLoading, error, refetch };
}

export function useProgramDefinition(type?: ProgramType | null) {
  const { data, isLoading, error } = useProgramDefinitions();
  return { data: data.find(({ programType }) => programType === type) ?? null, isLoading, error };
}

export const useProgramById = (id?: string | null): ProgramDefinition | undefined =>
  useProgramDefinitions().data.find((definition) => definition.id === id);

/** The program's habit loops, none while its definition is not known. */
export function useHabitsForProgram(type?: ProgramType | null) {
  const { data } = useProgramDefinition(type);
  return data ? getHabitsForProgram(data) : [];
}
