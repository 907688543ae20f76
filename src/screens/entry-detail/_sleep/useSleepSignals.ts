import { useEffect, useState } from 'react';

import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { getHeartRateInRangeFromHealthApp } from '@/data/health/readers/HeartRateReader';
import { getHeartRateInRange } from '@/data/heartRate/heartRateQueries';
import { maybeSyncHeartRate } from '@/data/heartRate/maybeSyncHeartRate';
import type { SleepReport } from '@/data/sleep/SleepReport';
import { type Pull, usePull } from '@/data/sync/usePull';
import { logger } from '@/lib/instrumentation/logger';

import { mergeSleepReportHeartRateMetrics } from './mergeSleepReportHeartRateMetrics';
import type { SignalPoint } from './signalChartData';

const NO_POINTS: SignalPoint[] = [];

interface Measurement {
  timestamp: number;
  value: number;
}
const toPoints = (rows: readonly Measurement[]): SignalPoint[] =>
  rows.map(({ timestamp, value }) => ({ time: timestamp, value }));

/** What the app has stored, joined by what the phone's health store knows; whichever comes first shows at once. */
function useHeartRate(start: number, end: number) {
  const { isLoadingError, isPending } = usePull('heart_rate', maybeSyncHeartRate, start, end);
  const [points, setPoints] = useState(NO_POINTS);
  useEffect(() => {
    let isCurrent = true;
    const known = { stored: NO_POINTS, ofPhone: NO_POINTS };
    const read = async (source: keyof typeof known, rows: Promise<readonly Measurement[]>) => {
      try {
        known[source] = toPoints(await rows);
      } catch (error) {
        // Most often the member has not allowed it.
        logger.debug('[useSleepSignals] Could not read the heart rate', { source, error });
      }
      if (isCurrent) setPoints(mergeSleepReportHeartRateMetrics(known.stored, known.ofPhone));
    };
    void read('stored', getHeartRateInRange(start, end));
    void read('ofPhone', getHeartRateInRangeFromHealthApp(new Date(start), new Date(end)));
    return () => {
      isCurrent = false;
    };
    // What the pull has brought is read, too.
  }, [start, end, isPending]);
  return { points, isPending, isLoadingError };
}

function describeAbsence({ isLoadingError, isPending }: Pick<Pull, 'isLoadingError' | 'isPending'>): string {
  if (isPending) return 'Loading...';
  return isLoadingError ? 'Not loaded' : 'No data';
}

/** What was measured during the night. */
export function useSleepSignals({ fellAsleepAt, outOfBedAt, wentToBedAt, wokeUpAt }: SleepReport['period']) {
  const end = outOfBedAt ?? wokeUpAt ?? fellAsleepAt ?? wentToBedAt;
  const glucose = useGlucoseInRange(wentToBedAt, end, REAL_GLUCOSE_KINDS);
  const heartRate = useHeartRate(wentToBedAt, end);
  return {
    isLoading: glucose.isLoading,
    range: [wentToBedAt, end] as const,
    glucose: glucose.value ?? NO_POINTS,
    heartRate: heartRate.points,
    /** What is told of a signal without points. */
    absence: { glucose: describeAbsence(glucose), heartRate: describeAbsence(heartRate) },
  };
}
