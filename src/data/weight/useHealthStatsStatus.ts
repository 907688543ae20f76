import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useMostRecentDayStatWeight, useMostRecentWeightData } from './useMostRecentWeightData';
import { WEIGHT_STALE_AFTER_DAYS } from './weightConstants';

/** What a program needs to know of the member's body, and whether some of it is missing or old. */
export function useHealthStatsStatus() {
  const today = useTodaysDateStr();
  const weight = useMostRecentWeightData();
  const { isLoading: isWeightLoading } = useMostRecentDayStatWeight();
  const { data: demographics, isLoading } = useGetDemographicsQuery();
  const idealWeight = demographics?.goalValues?.targetWeight ?? undefined;
  const activityLevel = demographics?.activityLevel ?? undefined;
  const isWeightStale = !!weight && weight.date < shiftClientDate(today, -WEIGHT_STALE_AFTER_DAYS);
  return {
    currentWeight: weight?.value,
    weightDate: weight?.date,
    isWeightStale,
    idealWeight,
    activityLevel,
    needsAttention: !weight || isWeightStale || !activityLevel || idealWeight === undefined,
    isLoading: isLoading || isWeightLoading,
  };
}
