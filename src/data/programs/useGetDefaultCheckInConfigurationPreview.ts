/*
 * Fetches the default check-ins for a program type and caches them per type and supported kinds.
 * Without a type the query still runs, with an undefined goal.
 */
import { useQuery } from '@tanstack/react-query';

import { checkInKeys } from '@/data/check-ins/checkInKeys';
import { SUPPORTED_CHECK_IN_TYPES } from '@/data/check-ins/checkInKinds';
import {
  type DefaultCheckInConfiguration,
  getDefaultCheckInConfigurationQuery,
} from '@/data/check-ins/getDefaultCheckInConfigurationQuery';
import type { ProgramType } from '@/data/gql/enums';

import { programTypeToApiGoal } from './programTypes';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 10 * 60_000;
const RETRIES = 3;
const LONGEST_WAIT_MS = 30_000;
/**
 * One shared array, so the result keeps its identity from render to render while there is no data.
 */
const NONE: DefaultCheckInConfiguration[] = [];

/** The check-ins with which a program begins. */
export function useGetDefaultCheckInConfigurationPreview(programType?: ProgramType) {
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: [...checkInKeys.defaultsPreview, programType, SUPPORTED_CHECK_IN_TYPES],
    queryFn: () =>
      getDefaultCheckInConfigurationQuery({
        goal: programType && programTypeToApiGoal(programType),
        supportedTypes: SUPPORTED_CHECK_IN_TYPES,
      }),
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
    retry: RETRIES,
    // Attempts count from 0, so the three retries wait 1, 2 and 4 seconds; the cap would first
    // bite at attempt 5 (32 seconds).
    retryDelay: (attempt) => Math.min(1000 * 2 ** attempt, LONGEST_WAIT_MS),
  });
  return { configurations: data ?? NONE, isLoading, isError, refetch };
}
