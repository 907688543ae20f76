import { useEffect, useState } from 'react';

import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { getHeartRateInRange } from '@/data/heartRate/heartRateQueries';
import type { SleepReport } from '@/data/sleep/SleepReport';
import { logger } from '@/lib/instrumentation/logger';

import type { SignalPoint } from './signalChartData';

const NO_POINTS: SignalPoint[] = [];
const isMeasured = ({ value }: SignalPoint) => Number.isFinite(value) && value > 0;

function useHeartRate(start: number, end: number): SignalPoint[] {
  const [points, setPoints] = useState(NO_POINTS);
  useEffect(() => {
    let isCurrent = true;
    getHeartRateInRange(start, end)
      .then((rows) => {
        const measured = rows.map(({ timestamp, value }) => ({ time: timestamp, value })).filter(isMeasured);
        if (isCurrent) setPoints(measured);
      })
      .catch((error) => logger.warn('[useSleepSignals] Could not read the heart rate', { error }));
    return () => {
      isCurrent = false;
    };
  }, [start, end]);
  return points;
}

/** What was measured during the night. */
export function useSleepSignals({ fellAsleepAt, outOfBedAt, wentToBedAt, wokeUpAt }: SleepReport['period']) {
  const end = outOfBedAt ?? wokeUpAt ?? fellAsleepAt ?? wentToBedAt;
  const { isLoading, value } = useGlucoseInRange(wentToBedAt, end, REAL_GLUCOSE_KINDS);
  return {
    isLoading,
    range: [wentToBedAt, end] as const,
    glucose: value ?? NO_POINTS,
    heartRate: useHeartRate(wentToBedAt, end),
  };
}
