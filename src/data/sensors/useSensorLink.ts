/*
 * Combines the startup data's sensor status with the progress of refreshes into the part that
 * glucose sources share. A source passes in its own run function and gets back a wrapped refresh,
 * then spreads the result and adds or replaces fields.
 */
import { useCallback, useMemo, useState } from 'react';

import { useStartupDataStore } from '@/data/start-up/useStartupDataStore';
import { useStartupFetchStatus } from '@/data/start-up/useStartupFetchStatus';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';

import type { GlucoseSource, SensorRefreshTrigger } from './GlucoseSource';
import { standardStateGetter } from './standardStateGetter';
import { useSensorStatus } from './useSensorStatus';

/** What every source reads from the backend's status of the member's sensor account. */
export function useSensorLink(run: GlucoseSource['refresh']) {
  const data = useSensorStatus();
  const { hasError, isFetching } = useStartupFetchStatus();
  // For a member who has never linked an account the backend answers with nothing.
  const isUnknown = useStartupDataStore(({ answeredAt, sensorStatus }) => !answeredAt && !sensorStatus);
  // A count and not a flag, because refreshes can overlap: when one of two ends it goes from 2 to
  // 1, and loading still shows.
  const [running, setRunning] = useState(0);

  const refresh = useCallback(
    async (trigger: SensorRefreshTrigger = 'auto') => {
      setRunning((count) => count + 1);
      try {
        // The await is needed: without it the finally block would lower the count before the run
        // has ended. An error still reaches the caller.
        return await run(trigger);
      } finally {
        setRunning((count) => count - 1);
      }
    },
    [run],
  );
  const showLoading = isFetching || isUnknown || running > 0;
  return useMemo(() => {
    const lastSynced = data?.mostRecentValue ?? null;
    return {
      data,
      state: standardStateGetter(data),
      lastSynced,
      lastSyncedString: lastSynced ? displayableRelativeDateTime(lastSynced) : 'Unknown',
      hasError,
      showLoading,
      refresh,
    };
  }, [data, hasError, refresh, showLoading]);
}
