import { useMemo } from 'react';
import { of } from 'rxjs';

import { dataFetchSucceededWithNoValue } from '@/data/dataFetchState';
import { useObservedState } from '@/data/useObservedState';

import type { UiZone } from './UiZone';
import { followZone } from './zoneObservables';
import { getActiveZonesForLogTimestampQuery } from './zoneQueries';

/** The zone around a log's time. Of several, the one that starts last. No time yet, 0, gives no zone. */
export function useZoneForEntry(timestamp: number) {
  const zone = useMemo(
    () =>
      timestamp
        ? followZone(getActiveZonesForLogTimestampQuery(timestamp).observe(), 'Zone for entry not found')
        : of(dataFetchSucceededWithNoValue<UiZone>()),
    [timestamp],
  );
  return useObservedState(zone, 'Error fetching zone: ');
}
