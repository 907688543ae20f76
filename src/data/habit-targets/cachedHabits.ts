import { queryClient } from '@/data/backend/queryClient';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import type { PagedHabitHistory } from './habitHistory';
import type { HabitTarget } from './habitMetrics';
import { habitTargetKeys } from './habitTargetKeys';
import {
  type HabitTargetRecommendation,
  parseHabitRecommendations,
  parseHabitTargets,
  type TargetPerMetric,
} from './TargetPerMetric';

export const getCachedHabitTargets = (date = getTodaysDateFormatted(), includeAll = false) =>
  queryClient.getQueryData<HabitTarget[]>(habitTargetKeys.targets(date, includeAll));

/** The day's habit loops with their targets, in the backend's order. Empty while they are not known. */
export const getCachedHabitConfigurations = (date?: string): TargetPerMetric =>
  parseHabitTargets(getCachedHabitTargets(date) ?? []);

export const getCachedHabitRecommendations = () =>
  queryClient.getQueryData<HabitTargetRecommendation[]>(habitTargetKeys.recommendations());

export const getCachedParsedRecommendations = () =>
  parseHabitRecommendations(getCachedHabitRecommendations() ?? []);

const invalidate = (queryKey: string[]): void => void queryClient.invalidateQueries({ queryKey });

/** All that is known of habits, history and recommendations too. */
export const invalidateHabitTargets = (): void => invalidate(habitTargetKeys.all);
export const invalidateHabitRecommendations = (): void => invalidate(habitTargetKeys.recommendations());
export const invalidateHabitTargetsForDate = (date: string): void =>
  invalidate(habitTargetKeys.targetsOfDay(date));
/** What the habits have come to in each week. */
export const invalidateWeeklyProgress = (): void => invalidate(habitTargetKeys.weeklyProgress());

/** Loads the history anew, from the page that ends today on. That one stays until then: a start without a network needs it. */
export function refetchHabitHistory(): void {
  queryClient.setQueryData<PagedHabitHistory>(
    habitTargetKeys.history(),
    (history) => history && { pages: history.pages.slice(0, 1), pageParams: history.pageParams.slice(0, 1) },
  );
  invalidate(habitTargetKeys.history());
}

/** The history ends on the day on which it was loaded. No timer runs at midnight, so whoever shows the new day asks. */
export function loadHabitHistoryUntil(day: string): void {
  const queryKey = habitTargetKeys.history();
  const lastDay = queryClient.getQueryData<PagedHabitHistory>(queryKey)?.pages[0]?.lastDay;
  const isNewDay = !!lastDay && lastDay < day && day <= getTodaysDateFormatted();
  if (isNewDay && !queryClient.isFetching({ queryKey })) refetchHabitHistory();
}
