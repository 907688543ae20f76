import { useQuery } from '@apollo/client/react';
import { useEffect, useMemo, useRef } from 'react';

import { onSumsChanged } from '@/data/logs/changedDays';

import { buildSleepReportSummary } from './buildSleepReportSummary';
import { getSleepStageIntervals, type SleepStageInterval } from './getSleepStageIntervals';
import { LogMetricsAndStagesFromSleepLog } from './graphql/LogMetricsAndStagesFromSleepLog';
import type { SleepDataParams } from './SleepDataParams';
import type { SleepReport } from './SleepReport';
import { sleepReportFormatters } from './sleepReportFormatters';
import { getOriginalSleepLogId } from './wakeEntry';

interface SleepReportPreview {
  report: SleepReport;
  durationText: string;
}

export function buildSleepReportPreview(
  { wentToBedAt, outOfBedAt, totalMinutesAsleep, isSleepUnmeasured }: SleepDataParams,
  { sleepStageIntervals }: { sleepStageIntervals?: readonly SleepStageInterval[] } = {},
): SleepReportPreview {
  const report = buildSleepReportSummary({
    timestamp: wentToBedAt,
    endTimestamp: outOfBedAt,
    // The whole time in bed as sleep would give the best score.
    sleepMetadata: { asleepDuration: isSleepUnmeasured ? null : totalMinutesAsleep },
    sleepStageIntervals,
  });
  const { timeAsleepMinutes, timeInBedMinutes } = report.period;
  const durationText =
    timeAsleepMinutes === null
      ? `${sleepReportFormatters.formatMinutes(timeInBedMinutes)} in bed`
      : `${sleepReportFormatters.formatMinutes(timeAsleepMinutes)} asleep`;
  return { report, durationText };
}

/** A night's score and length. Its stages, if wanted, refine them as soon as the backend has sent them. */
export function useSleepReportPreview(sleep: SleepDataParams, withStages: boolean): SleepReportPreview {
  const { data, refetch } = useQuery(LogMetricsAndStagesFromSleepLog, {
    fetchPolicy: 'cache-and-network',
    skip: !withStages,
    variables: { id: getOriginalSleepLogId(sleep.id) },
  });
  // A watch can send a night in parts. Its log then changes, and with it the stages, once the backend has them.
  const night = [sleep.wentToBedAt, sleep.outOfBedAt, sleep.totalMinutesAsleep].join();
  const askedFor = useRef(night);
  useEffect(() => {
    if (!withStages) return;
    return onSumsChanged(() => {
      if (askedFor.current === night) return;
      askedFor.current = night;
      refetch().catch(() => {}); // what is known stays
    });
  }, [night, refetch, withStages]);
  const stages = withStages ? data?.getSleepLogStages : undefined;
  return useMemo(
    () => buildSleepReportPreview(sleep, { sleepStageIntervals: getSleepStageIntervals(stages) }),
    [sleep, stages],
  );
}
