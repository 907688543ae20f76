import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';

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
  const { data } = useQuery(LogMetricsAndStagesFromSleepLog, {
    fetchPolicy: 'cache-and-network',
    skip: !withStages,
    variables: { id: getOriginalSleepLogId(sleep.id) },
  });
  const stages = withStages ? data?.getSleepLogStages : undefined;
  return useMemo(
    () => buildSleepReportPreview(sleep, { sleepStageIntervals: getSleepStageIntervals(stages) }),
    [sleep, stages],
  );
}
