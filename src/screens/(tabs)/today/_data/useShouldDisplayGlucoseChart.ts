/*
 * Decides whether a day shows its glucose chart, from the member's setting and the readings of two
 * days. While those load, the remembered chart answers instead, so that the chart need not appear
 * late.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { useState } from 'react';

import { useOverrideGlucoseComponentsEnabled } from '@/data/display-preferences/useOverrideGlucoseComponentsEnabled';
import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { getRememberedChart } from './rememberedChart';

/** Whether a "yyyy-MM-dd" day has a glucose chart: measured readings on it or on the day before, or the member's wish. */
export function useShouldDisplayGlucoseChart(day: string) {
  const [mode] = useOverrideGlucoseComponentsEnabled();
  // For 2025-06-18 the window runs from the start of 17 June to the end of 18 June.
  const start = parseDate(shiftClientDate(day, -1)).getTime();
  const end = endOfDay(parseDate(day)).getTime();
  const { isLoading, value: readings, ...pull } = useGlucoseInRange(start, end, REAL_GLUCOSE_KINDS);
  const [hadReadings] = useState(
    () =>
      getRememberedChart(start, end)?.metrics?.some(({ kind }) => REAL_GLUCOSE_KINDS.includes(kind ?? '')) ??
      false,
  );
  // Once readings are loaded they decide, even if the list is empty.
  const hasReadings = isLoading && !readings ? hadReadings : Boolean(readings?.length);
  // "on" shows the chart without readings; a mode other than "on" and "auto" hides it.
  return { shouldDisplay: mode === 'on' || (mode === 'auto' && hasReadings), isLoading, ...pull };
}
