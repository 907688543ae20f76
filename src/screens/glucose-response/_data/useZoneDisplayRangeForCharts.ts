import type { NearestMinutes } from 'date-fns';
import { useMemo } from 'react';

import { padTimeRangeByMillis } from '@/components/charts/chartDomains';
import { ZONE_OFFSET } from '@/data/glucose/chartConstants';
import { STEPS_INTERVAL_MINUTES } from '@/data/steps/STEPS_INTERVAL_MINUTES';
import type { UiZone } from '@/data/zones/UiZone';

/** What a chart of a zone shows: from half an hour before it, so that the glucose before the first log is seen. */
export function useZoneDisplayRangeForCharts(
  { range: [start, end] }: Pick<UiZone, 'range'>,
  roundToNearestMins: NearestMinutes = STEPS_INTERVAL_MINUTES,
) {
  const displayRange = useMemo(
    () => padTimeRangeByMillis([start, end], ZONE_OFFSET, { roundToNearestMins, padStartOnly: true }),
    [start, end, roundToNearestMins],
  );
  return { displayRange };
}
