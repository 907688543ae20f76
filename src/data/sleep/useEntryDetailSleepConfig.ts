/*
 * Builds the report of one sleep log from the entry itself, the food logged before sleep, and the
 * backend's glucose figures and stages. Food and query load independently, and the report is built
 * anew when either brings something. Food that could not be loaded stays undefined on its way into
 * the report, so that it is not mistaken for an evening without food.
 */
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useFoodLogsOnceLoaded } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import { buildSleepReportSummary } from './buildSleepReportSummary';
import { PRE_SLEEP_FOOD_WINDOW_MS } from './getLateFood';
import { getSleepStageIntervals } from './getSleepStageIntervals';
import { LogMetricsAndStagesFromSleepLog } from './graphql/LogMetricsAndStagesFromSleepLog';
import type { LateFoodLog, SleepReport } from './SleepReport';
import { getOriginalSleepLogId } from './wakeEntry';

/**
 * One shared array, so that the food hook gets the same reference on each render while there is no
 * value.
 */
const NO_ENTRIES: UiEntry[] = [];

/**
 * Without items the macros are null, so that missing figures are not taken for totals of zero.
 */
const toLateFoodLog = ({ entry, items, logId, timestamp }: FoodLogWithFoodItems): LateFoodLog => ({
  id: logId,
  title: entry.title || 'Food log',
  timestamp,
  macros: items.length ? getTotalMacros(items.map(({ macros }) => macros)) : null,
});

/** The meals of the three hours before sleep; none at all while they are not known. */
function useLateFoodLogs(asleepAt: number): LateFoodLog[] | undefined {
  // The range stops 1 ms before sleep, so a meal logged at the very moment of falling asleep is
  // left out.
  const { isLoading, isLoadingError, value } = useEntriesByTypeAndRange(
    FOOD_HEALTH_LOG_TYPES,
    asleepAt - PRE_SLEEP_FOOD_WINDOW_MS,
    asleepAt - 1,
  );
  const { foodLogs, hasFailed } = useFoodLogsOnceLoaded(value ?? NO_ENTRIES);
  return useMemo(() => {
    if (isLoading || isLoadingError || hasFailed) return undefined;
    // No entries give an empty list, which means that nothing was eaten. Entries whose food logs
    // have not come yet give undefined, which means not known.
    return value?.length ? foodLogs?.map(toLateFoodLog) : [];
  }, [foodLogs, hasFailed, isLoading, isLoadingError, value]);
}

/** The report of a sleep log. It grows as the backend's answers come in; `stagesLoad` tells how far its stages are. */
export function useEntryDetailSleepConfig({
  id,
  endTimestamp,
  payload,
  timestamp,
}: Pick<UiEntry, 'endTimestamp' | 'id' | 'payload' | 'timestamp'>) {
  const sleepMetadata = payload?.sleepMetadata;
  // Without a recorded time of falling asleep, the window is counted back from bedtime.
  const lateFoodLogs = useLateFoodLogs(sleepMetadata?.fellAsleepAt ?? timestamp);
  // A cached answer shows at once while the backend is still asked. The notification makes
  // `loading` true again during a refetch, so a retry after a failure shows as pending. The id
  // loses any wake suffix first, as the backend is asked for the sleep log itself.
  const { data, loading, refetch } = useQuery(LogMetricsAndStagesFromSleepLog, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    variables: { id: getOriginalSleepLogId(id) },
  });
  const report: SleepReport = useMemo(
    () =>
      buildSleepReportSummary({
        timestamp,
        endTimestamp,
        lateFoodLogs,
        sleepMetadata,
        sleepGlucoseStats: data?.getSleepLog?.stats,
        sleepStageIntervals: getSleepStageIntervals(data?.getSleepLogStages),
      }),
    [data, endTimestamp, lateFoodLogs, sleepMetadata, timestamp],
  );
  // With data both flags are false, also while a newer answer is on its way. Without data,
  // `loading` alone tells pending from failed.
  const stagesLoad = {
    data,
    isPending: !data && loading,
    isLoadingError: !data && !loading,
    refetch: () => refetch().catch(() => undefined), // it has failed once more, and says so in the result
  };
  return { report, stagesLoad };
}
