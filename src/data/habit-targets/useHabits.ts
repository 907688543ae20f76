import { useQuery } from '@tanstack/react-query';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { habitTargetKeys } from './habitTargetKeys';

interface HabitsOfDay {
  /** Today unless given. */
  date?: string;
  /** Also the habits that are followed without a ring. */
  includeAll?: boolean;
}

/** The member's habit targets of a day. */
export const useHabits = ({ date = getTodaysDateFormatted(), includeAll = false }: HabitsOfDay = {}) =>
  useQuery({
    queryKey: habitTargetKeys.targets(date, includeAll),
    queryFn: () => getTargetsForDayQuery(date, includeAll),
    staleTime: 30_000,
  });
