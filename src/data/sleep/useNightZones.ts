import { useMemo, useState } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';
import { useZonesByRange } from '@/data/zones/useZonesByRange';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { createWakeLogFromOriginalSleepEntry } from './wakeEntry';

const PRE_SLEEP_ZONE_WINDOW_HOURS = 3;

type Window = readonly [start: number, end: number];

/** The zone that ends last of those in which something was logged during the window. */
export const getMostRecentZoneInInterval = (
  zones: readonly UiZone[],
  [start, end]: Window,
): UiZone | undefined =>
  zones
    .toSorted((one, other) => other.range[1] - one.range[1])
    .find(({ entries }) => entries.some(({ timestamp }) => start <= timestamp && timestamp <= end));

export function getZoneTypeDescription({ entries }: Pick<UiZone, 'entries'>): string {
  if (entries.every(({ type }) => isAnyFoodLogType(type))) return 'Last Meal';
  return entries.every(({ type }) => type === 'EXERCISE') ? 'Last Exercise' : 'Last Exercise Response';
}

/** A night as a zone of its own, from bedtime to getting up. One without an end has none. */
function getSleepZone(sleep: UiEntry): UiZone | null {
  const wake = createWakeLogFromOriginalSleepEntry(sleep);
  return (
    wake && {
      id: `SLEEP_ZONE-${sleep.id}`,
      userId: null,
      range: [sleep.timestamp, wake.timestamp],
      stats: {},
      entries: [sleep, wake],
    }
  );
}

/** A night, and what the member ate or did last before it. */
export function useNightZones(sleep: UiEntry) {
  const { endTimestamp, timestamp } = sleep;
  const [openedAt] = useState(Date.now);
  const start = timestamp - PRE_SLEEP_ZONE_WINDOW_HOURS * HOUR_MS;
  const end = endTimestamp ?? openedAt;
  const { value: zones } = useZonesByRange(start, end);
  return useMemo(() => {
    const mostRecentZone = getMostRecentZoneInInterval(zones ?? [], [start, end]);
    const [entry] = mostRecentZone?.entries ?? [];
    return {
      sleepZone: getSleepZone(sleep),
      mostRecentZone,
      calloutInfo: mostRecentZone &&
        entry && { timestamp: entry.timestamp, message: getZoneTypeDescription(mostRecentZone) },
    };
  }, [end, sleep, start, zones]);
}
