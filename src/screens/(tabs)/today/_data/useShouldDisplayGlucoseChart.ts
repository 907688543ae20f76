import { endOfDay } from 'date-fns/endOfDay';

import { useOverrideGlucoseComponentsEnabled } from '@/data/display-preferences/useOverrideGlucoseComponentsEnabled';
import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

/** Whether the selected day has a glucose chart: measured readings on it or on the day before, or the member's wish. */
export function useShouldDisplayGlucoseChart(): { shouldDisplay: boolean; isLoading: boolean } {
  const selectedDay = useDaySliderStore((state) => state.selectedDay);
  const [mode] = useOverrideGlucoseComponentsEnabled();
  const { isLoading, value: readings } = useGlucoseInRange(
    parseDate(shiftClientDate(selectedDay, -1)).getTime(),
    endOfDay(parseDate(selectedDay)).getTime(),
    REAL_GLUCOSE_KINDS,
  );
  return { shouldDisplay: mode === 'on' || (mode === 'auto' && Boolean(readings?.length)), isLoading };
}
