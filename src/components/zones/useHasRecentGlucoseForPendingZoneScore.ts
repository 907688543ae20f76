import { useMemo } from 'react';

import { REAL_GLUCOSE_KINDS, type UiGlucose } from '@/data/glucose/UiGlucose';
import { useGetMostRecentGlucose } from '@/data/glucose/useGetMostRecentGlucose';
import { HOUR_MS } from '@/lib/dateHelper/units';

const isRecent = (reading: UiGlucose | null) => !!reading && reading.time > Date.now() - 24 * HOUR_MS;

/** Whether a sensor has measured within 24 hours, so that a missing score may still come; null while that is not known. */
export function useHasRecentGlucoseForPendingZoneScore(): boolean | null {
  const { isLoading, value } = useGetMostRecentGlucose(REAL_GLUCOSE_KINDS);
  return useMemo(() => (isLoading ? null : isRecent(value)), [isLoading, value]);
}
