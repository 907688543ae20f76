import { subDays } from 'date-fns/subDays';
import { useState } from 'react';

import { useGlucoseDays } from './useGlucoseDays';

const DAYS_BACK = 90;

/** On how many of the last 90 days the member has glucose data, counted from when the caller came on view. */
export function useRecentGlucoseDays(): number {
  const [[start, end]] = useState(() => {
    const now = new Date();
    return [subDays(now, DAYS_BACK), now] as const;
  });
  return useGlucoseDays(start, end);
}
