import type { UiEntry } from '@/data/entries/UiEntry';
import { useGetHeartRateStatsForEntry } from '@/data/entries/useGetHeartRateStatsForEntry';
import { getWorkoutMetricStats } from '@/data/health/readers/WorkoutReader';
import type { MetricStats } from '@/data/logs/HealthLogPayload';
import { useAnswer } from '@/lib/hooks/useAnswer';

/** What was measured during a workout: as the log carries it, else as the phone's health store knows it. */
export function useEntryMetrics(entry: UiEntry): MetricStats {
  const { endTimestamp, payload, timestamp } = entry;
  const known = payload?.metricStats;
  const stats = useAnswer(getWorkoutMetricStats, timestamp, known ? null : endTimestamp) ?? known;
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
