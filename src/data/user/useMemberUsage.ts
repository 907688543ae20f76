import { differenceInDays } from 'date-fns/differenceInDays';
import { startOfToday } from 'date-fns/startOfToday';
import { useMemo } from 'react';

import { useMe } from './useMe';

/** How long the member has been with the service. Only whole days before today count, so day 1 may last two dates. */
export function useMemberUsage() {
  const startedAt = useMe().me?.startedAt;
  return useMemo(() => {
    const days = startedAt ? differenceInDays(startOfToday(), new Date(startedAt)) + 1 : 0;
    return {
      daysFromFirstDayOfUsage: days,
      dayOfCurrentWeek: days ? ((days - 1) % 7) + 1 : null,
      isFirstSevenDays: days >= 1 && days <= 7,
    };
  }, [startedAt]);
}
