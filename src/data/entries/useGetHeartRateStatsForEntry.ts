import { useHeartRateInRange } from '@/data/heartRate/useHeartRateInRange';

import type { UiEntry } from './UiEntry';

/** The heart rate that the log carries, else the mean of the samples stored for its time. */
export function useGetHeartRateStatsForEntry({
  endTimestamp,
  payload,
  timestamp,
}: Pick<UiEntry, 'endTimestamp' | 'payload' | 'timestamp'>) {
  const samples = useHeartRateInRange(timestamp, endTimestamp);
  const mean = samples.length
    ? samples.reduce((total, { value }) => total + value, 0) / samples.length
    : null;
  const stored = payload?.metricStats?.heartRate;
  return { avg: stored?.discreteAverage ?? mean, max: stored?.discreteMax ?? null };
}
