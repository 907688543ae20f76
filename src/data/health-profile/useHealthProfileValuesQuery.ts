import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetHealthProfileValues } from './graphql/GetHealthProfileValues';
import type { HealthHistoryGoalsProfile } from './HealthHistoryGoalsProfile';

export const HEALTH_PROFILE_QUERY_KEY = ['health-profile'];
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

const getHealthProfileValuesQuery = tracer.wrap(
  'getHealthProfileValuesQuery',
  async (): Promise<HealthHistoryGoalsProfile> => {
    const { healthHistoryGoalsProfile: stored } = await graphqlRequestClient.request(GetHealthProfileValues);
    return {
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
    };
  },
);

export const useHealthProfileValuesQuery = () =>
  useQuery({
    queryKey: HEALTH_PROFILE_QUERY_KEY,
    queryFn: getHealthProfileValuesQuery,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
