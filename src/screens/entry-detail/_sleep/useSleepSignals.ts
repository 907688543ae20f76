/*
 * Gathers the glucose and heart rate of one night, together with a text for a signal that has no
 * points. Glucose comes from a single hook, while heart rate joins the stored readings with those
 * read directly from the phone. Both use the same span, which is also returned as the range for
 * the time axis.
 */
import { useMemo } from 'react';

import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { getHeartRateInRangeFromHealthApp } from '@/data/health/readers/HeartRateReader';
import { maybeSyncHeartRate } from '@/data/heartRate/maybeSyncHeartRate';
import { useHeartRateInRange } from '@/data/heartRate/useHeartRateInRange';
import type { SleepReport } from '@/data/sleep/SleepReport';
import { type Pull, usePull } from '@/data/sync/usePull';
import { useAnswer } from '@/lib/hooks/useAnswer';
import { logger } from '@/lib/instrumentation/logger';

import { mergeSleepReportHeartRateMetrics } from './mergeSleepReportHeartRateMetrics';
import type { SignalPoint } from './signalChartData';

/**
 * One shared array, so that a missing answer keeps its identity between renders and does not make
 * the memo below run again.
 */
const NO_POINTS: SignalPoint[] = [];

async function readHeartRateOfPhone(start: number, end: number): Promise<SignalPoint[]> {
  try {
    const samples = await getHeartRateInRangeFromHealthApp(new Date(start), new Date(end));
    return samples.map(({ timestamp, value }) => ({ time: timestamp, value }));
  } catch (error) {
    // Most often the member has not allowed it.
    logger.debug('[useSleepSignals] Could not read the heart rate of the phone', { error });
    // A failed read looks like an empty one, so the stored readings are still shown.
    return NO_POINTS;
  }
}

/** What the app has stored, joined by what the phone's health store knows; whichever comes first shows at once. */
function useHeartRate(start: number, end: number) {
  const { isLoadingError, isPending } = usePull('heart_rate', maybeSyncHeartRate, start, end);
  const stored = useHeartRateInRange(start, end);
  const ofPhone = useAnswer(readHeartRateOfPhone, start, end) ?? NO_POINTS;
  // The order matters: the phone's list comes last and therefore wins where both have the same
  // moment.
  const points = useMemo(() => mergeSleepReportHeartRateMetrics(stored, ofPhone), [stored, ofPhone]);
  return { points, isPending, isLoadingError };
}

function describeAbsence({ isLoadingError, isPending }: Pick<Pull, 'isLoadingError' | 'isPending'>): string {
  // Pending is asked first, so an error is told only once nothing is under way.
  if (isPending) return 'Loading...';
  return isLoadingError ? 'Not loaded' : 'No data';
}

/** What was measured during the night. */
export function useSleepSignals({ fellAsleepAt, outOfBedAt, wentToBedAt, wokeUpAt }: SleepReport['period']) {
  // Takes the latest known step of the night; if only the bedtime is known, start and end are the
  // same moment.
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
