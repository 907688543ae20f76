import { useQuery } from '@tanstack/react-query';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { habitTargetKeys } from './habitTargetKeys';

interface HabitsOfDay {
  /** Today unless given. */
  date?: string;
  /** Also the habits that are followed without a ring. */
  includeAll?: boolean;
  /** Asks the backend when the view opens, also when it has just been asked: for a choice that begins from them. */
  isFresh?: boolean;
  enabled?: boolean;
}

/** The member's habit targets of a day. */
export const useHabits = ({
  date = getTodaysDateFormatted(),
  includeAll = false,
  isFresh = false,
  enabled = true,
}: HabitsOfDay = {}) =>
  useQuery({
    queryKey: habitTargetKeys.targets(date, includeAll),
    queryFn: () => getTargetsForDayQuery(date, includeAll),
    enabled,
    refetchOnMount: isFresh ? 'always' : true,
    staleTime: 30_000,
  });
