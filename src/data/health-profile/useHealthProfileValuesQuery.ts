/*
 * Loads the member's health profile and keeps it in the query cache. The raw answer passes through
 * one function that fills the gaps, so whoever uses the hook gets lists that can be read without a
 * check for null, and single answers that are undefined when not given.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetHealthProfileValuesQuery } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetHealthProfileValues } from './graphql/GetHealthProfileValues';
import type { HealthHistoryGoalsProfile } from './HealthHistoryGoalsProfile';

/**
 * Whoever reads or writes the cached profile elsewhere has to use this same key.
 */
export const HEALTH_PROFILE_QUERY_KEY = ['health-profile'];
export const HEALTH_PROFILE_STALE_AFTER_MS = 5 * 60_000;
/**
 * Counts from when the last user of the query is gone. It is longer than the stale time, so old
 * answers can still be at hand while new ones load.
 */
const FORGET_AFTER_MS = 30 * 60_000;

/** What was never answered comes as null. */
export const readHealthProfile = (
  stored: GetHealthProfileValuesQuery['healthHistoryGoalsProfile'],
): HealthHistoryGoalsProfile => ({
  healthGoals: stored?.healthGoals ?? [],
  medicalConditions: stored?.medicalConditions ?? [],
  medications: stored?.medications ?? [],
  supplements: stored?.supplements ?? [],
  sleepHours: stored?.sleepHours ?? undefined,
  stressLevel: stored?.stressLevel ?? undefined,
  exerciseDays: stored?.exerciseDays ?? undefined,
  alcoholConsumption: stored?.alcoholConsumption ?? undefined,
  tobaccoUse: stored?.tobaccoUse ?? undefined,
  dietApproach: stored?.dietApproach ?? [],
  foodAllergies: stored?.foodAllergies ?? [],
});

/**
 * A member without a profile also gets an object, with empty lists, as React Query does not accept
 * undefined as data.
 */
const getHealthProfileValuesQuery = tracer.wrap('getHealthProfileValuesQuery', async () =>
  readHealthProfile((await graphqlRequestClient.request(GetHealthProfileValues)).healthHistoryGoalsProfile),
);

export const useHealthProfileValuesQuery = () =>
  useQuery({
    queryKey: HEALTH_PROFILE_QUERY_KEY,
    queryFn: getHealthProfileValuesQuery,
    staleTime: HEALTH_PROFILE_STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
