/*
 * Offers the program definitions in several forms, all fed by one cached query whose results are
 * mapped to the local shape. The hooks build on each other: the list drops the GLP-1 program
 * unless its flag is on, and the lookups by type and id search that filtered list. The async
 * function reads the same cache outside React and does not look at the flag.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import type { ProgramType } from '@/data/gql/enums';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { PROGRAM_DEFINITIONS_QUERY } from './getAllProgramDefinitionsQuery';
import {
  getHabitsForProgram,
  mapGraphQLDefinitionToLocal,
  type ProgramDefinition,
} from './ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from './programTypes';

/**
 * A constant, so that memos and effects resting on the list do not rerun while nothing is loaded.
 */
const NONE: ProgramDefinition[] = [];

/** One program, for what rests on it: it waits for the programs, and fails without them. */
export async function fetchProgramDefinition(type: ProgramType): Promise<ProgramDefinition | undefined> {
  const definitions = await queryClient.fetchQuery(PROGRAM_DEFINITIONS_QUERY);
  return definitions.map(mapGraphQLDefinitionToLocal).find(({ programType }) => programType === type);
}

/** The programs that the member can choose, in the backend's order. */
export function useProgramDefinitions() {
  const { data, isLoading, error, refetch } = useQuery(PROGRAM_DEFINITIONS_QUERY);
  // A flag that is not yet known counts as off, so the program stays hidden until the value is
  // exactly true.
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
  // Null means still loading, failed, unknown or hidden by the flag; isLoading and error tell the
  // first two apart.
  return { data: data.find(({ programType }) => programType === type) ?? null, isLoading, error };
}

export const useProgramById = (id?: string | null): ProgramDefinition | undefined =>
  useProgramDefinitions().data.find((definition) => definition.id === id);

/** The program's habit loops, none while its definition is not known. */
export function useHabitsForProgram(type?: ProgramType | null) {
  const { data } = useProgramDefinition(type);
  return data ? getHabitsForProgram(data) : [];
}
