/*
 * Keeps one list of the queries whose answers hang on the member's program and invalidates them
 * together. The promises are not awaited, so the function returns before any new data has arrived;
 * `options` goes along with each call.
 */
import type { InvalidateOptions } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import { checkInKeys } from '@/data/check-ins/checkInKeys';
import { GLP1_ADHERENCE_SUMMARY_QUERY_KEY } from '@/data/glp1/useGLP1AdherenceSummary';
import { GLP1_PROGRAM_PROFILE_QUERY_KEY } from '@/data/glp1/useGLP1ProgramProfile';
import { GLP1_TODAY_SUMMARY_QUERY_KEY } from '@/data/glp1/useGLP1TodaySummary';
import { goalKeys } from '@/data/goals/goalKeys';
import { habitTargetKeys, TARGETS_QUERY_KEY } from '@/data/habit-targets/habitTargetKeys';
import { RECOMMENDATIONS_QUERY_KEY } from '@/data/recommendations/refetchRecommendations';
import { DEMOGRAPHICS_QUERY_KEY } from '@/data/user/useGetDemographicsQuery';

import { ACTIVE_PROGRAM_QUERY_KEY } from './useActiveProgram';
import { PROGRAM_FOR_DATE_QUERY_KEY } from './useProgramForDate';

/**
 * `invalidateQueries` matches by prefix, so a key here also covers the longer keys that begin with
 * it. A new query that depends on the program needs its key in this list, or it can go on showing
 * the old program's data until it turns stale.
 */
const KEYS = [
  DEMOGRAPHICS_QUERY_KEY,
  goalKeys.all,
  ACTIVE_PROGRAM_QUERY_KEY,
  PROGRAM_FOR_DATE_QUERY_KEY,
  checkInKeys.checkIns,
  checkInKeys.completion,
  checkInKeys.configuration,
  RECOMMENDATIONS_QUERY_KEY,
  TARGETS_QUERY_KEY,
  GLP1_PROGRAM_PROFILE_QUERY_KEY,
  GLP1_TODAY_SUMMARY_QUERY_KEY,
  GLP1_ADHERENCE_SUMMARY_QUERY_KEY,
  checkInKeys.glp1SymptomContext,
  habitTargetKeys.all,
];

/** Loads anew what depends on the member's program: at once where a screen shows it, else at the next need. */
export const invalidateProgramCaches = (options?: InvalidateOptions): void =>
  KEYS.forEach((queryKey) => void queryClient.invalidateQueries({ queryKey }, options));
