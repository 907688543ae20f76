import { useEffect, useState } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';
import { getWorkoutMetricStats } from '@/data/health/readers/WorkoutReader';
import type { MetricStats } from '@/data/logs/HealthLogPayload';
import { logger } from '@/lib/instrumentation/logger';

/** What was measured during a workout: as the log carries it, else as the phone's health store knows it. */
export function useEntryMetrics(entry: UiEntry): MetricStats {
  const { endTimestamp, id, payload, timestamp } = entry;
  const [ofPhone, setOfPhone] = useState<MetricStats>();
  const hasOwn = !!payload?.metricStats;
  useEffect(() => {
    if (hasOwn || !endTimestamp) return;
    let isCurrent = true;
    getWorkoutMetricStats(timestamp, endTimestamp)
      .then((stats) => {
        if (isCurrent) setOfPhone(stats);
      })
      .catch((error) =>
        logger.warn('[useEntryMetrics] Could not fetch metrics for entry', { entryId: id, error }),
      );
    return () => {
      isCurrent = false;
    };
  }, [endTimestamp, hasOwn, id, timestamp]);

  const stats = payload?.metricStats ?? ofPhone;
  // Also without access to the health store there may be samples in the app.
  const { avg, max } = useGetHeartRateStatsForEntry(entry);
  return {
    ...stats,
    heartRate: {
      discreteAverage: stats?.heartRate?.discreteAverage ?? avg,
      discreteMax: stats?.heartRate?.discreteMax ?? max,
    },
  };
}
