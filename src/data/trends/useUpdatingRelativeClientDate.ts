/*
 * Keeps a date relative to today in state and works it out again on focus and, on request, when
 * the app comes to the foreground. Setting the same day again changes nothing, as equal strings
 * count as the same state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

const getDate = (daysAgo: number) => shiftClientDate(getTodaysDateFormatted(), -daysAgo);

/** The day so many days ago, read again each time the screen gains focus. */
export function useUpdatingRelativeClientDate(
  daysAgo: number,
  { updateWhenAppForegrounded = false }: { updateWhenAppForegrounded?: boolean } = {},
): string {
  const [date, setDate] = useState(() => getDate(daysAgo));
  // Without useCallback each render would pass a new function, and useFocusEffect would run it
  // again. A changed daysAgo also takes effect here.
  useFocusEffect(useCallback(() => setDate(getDate(daysAgo)), [daysAgo]));
  useDoOnAppForegrounded(() => {
    if (updateWhenAppForegrounded) setDate(getDate(daysAgo));
  });
  return date;
}
