/*
 * Joins the latest known weight with the demographics into one flat status. Loading and failure of
 * the two sources come as one combined state, spread last into the result so that its fields win
 * over those before it.
 */
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { allLoaded } from '@/lib/allLoaded';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { isOldWeight } from './isOldWeight';
import { useLatestWeight } from './useLatestWeight';

/** What a program needs to know of the member's body, and whether some of it is missing or old. */
export function useHealthStatsStatus() {
  const today = useTodaysDateStr();
  const latest = useLatestWeight();
  const query = useGetDemographicsQuery();
  const load = allLoaded(query, latest);
  const weight = latest.data;
  const demographics = query.data;
  // A null target becomes undefined, so the strict check in `needsAttention` catches it; a target
  // of 0 would count as given.
  const idealWeight = demographics?.goalValues?.targetWeight ?? undefined;
  const activityLevel = demographics?.activityLevel ?? undefined;
  // A missing weight is not stale but needs attention by itself. One of exactly 30 days ago still
  // counts, one of 31 days is old.
  const isWeightStale = !!weight && isOldWeight(weight.date, today);
  return {
    currentWeight: weight?.value,
    weightDate: weight?.date,
    isWeightStale,
    idealWeight,
    activityLevel,
    needsAttention: !weight || isWeightStale || !activityLevel || idealWeight === undefined,
    isLoading: load.isPending,
    ...load,
  };
}
