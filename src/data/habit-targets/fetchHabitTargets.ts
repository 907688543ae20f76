import type { FetchQueryOptions } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { habitTargetKeys } from './habitTargetKeys';

type HabitTargets = Awaited<ReturnType<typeof getTargetsForDayQuery>>;

interface Options extends Partial<FetchQueryOptions<HabitTargets>> {
  /** Also those without a ring on Today. */
  includeAll?: boolean;
}

/** The member's habit targets of one day, for code outside screens. */
export const fetchHabitTargets = (date: string, { includeAll = false, ...options }: Options = {}) =>
  queryClient.fetchQuery({
    queryKey: habitTargetKeys.targets(date, includeAll),
    queryFn: () => getTargetsForDayQuery(date, includeAll),
    networkMode: 'offlineFirst',
    ...options,
  });
