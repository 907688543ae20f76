import { useLayoutEffect, useState } from 'react';

import { getCachedCheckIns } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useIsCheckInListExpanded } from './check-ins/useCheckInsListWidgetStateHandler';

/** A list of open check-ins pushes the day's glucose off the screen: the first frame does not wait for it then. */
export function useIsGlucoseDue(): boolean {
  const today = useTodaysDateStr();
  const [areCheckInsExpanded] = useIsCheckInListExpanded();
  const [isDue, setIsDue] = useState(() => !(areCheckInsExpanded && getCachedCheckIns(today)?.length));
  useLayoutEffect(() => {
    const frame = requestAnimationFrame(() => setIsDue(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue;
}
