import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { useEffect, useState } from 'react';

import { MINUTE_MS } from '@/lib/dateHelper/units';

import { useSensorStatus } from './useSensorStatus';

const LONGEST_SILENCE_MIN = 120;

/** Whether a reading came within the last two hours. It turns false by itself when no other comes. */
export function useSensorEnabled(): boolean {
  const latest = useSensorStatus()?.mostRecentValue ?? 0;
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const look = () => setNow(Date.now());
    look();
    const left = latest + (LONGEST_SILENCE_MIN + 1) * MINUTE_MS - Date.now();
    if (left <= 0) return undefined;
    const timer = setTimeout(look, left);
    return () => clearTimeout(timer);
  }, [latest]);
  return differenceInMinutes(now, latest) <= LONGEST_SILENCE_MIN;
}
