import { useEffect, useState } from 'react';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { useAppWasForegrounded } from './useAppState';

/** Today's "yyyy-MM-dd", read again at each return to the app. No timer runs at midnight. */
export function useTodaysDateStr(): string {
  const [today, setToday] = useState(getTodaysDateFormatted);
  const cameBack = useAppWasForegrounded();
  useEffect(() => {
    if (cameBack) setToday(getTodaysDateFormatted());
  }, [cameBack]);
  return today;
}
