import { useEffect, useState } from 'react';

import { getHeartRateInRange } from '@/data/heartRate/heartRateQueries';
import { logger } from '@/lib/instrumentation/logger';

import type { UiEntry } from './UiEntry';

/** The heart rate that the log carries, else the mean of the samples stored for its time. */
export function useGetHeartRateStatsForEntry({
  endTimestamp,
  payload,
  timestamp,
}: Pick<UiEntry, 'endTimestamp' | 'payload' | 'timestamp'>) {
  const [mean, setMean] = useState<number | null>(null);
  useEffect(() => {
    if (!timestamp || !endTimestamp) return setMean(null);
    let isCurrent = true;
    getHeartRateInRange(timestamp, endTimestamp)
      .then((samples) => {
        const sum = samples.reduce((total, { value }) => total + value, 0);
        if (isCurrent) setMean(samples.length ? sum / samples.length : null);
      })
      .catch((error) => logger.warn('[useGetHeartRateStatsForEntry] Error reading heart rate', { error }));
    return () => {
      isCurrent = false;
    };
  }, [timestamp, endTimestamp]);
  const stored = payload?.metricStats?.heartRate;
  return { avg: stored?.discreteAverage ?? mean, max: stored?.discreteMax ?? null };
}
