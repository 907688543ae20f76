import { useQuery } from '@apollo/client/react';

import { LogMetricsFromSleepLog } from './graphql/LogMetricsFromSleepLog';
import { getOriginalSleepLogId } from './wakeEntry';

/** The average glucose of a night and that at its end, also by the id of the entry that shows its waking. */
export function useSleepGlucoseStats(id: string) {
  const { data } = useQuery(LogMetricsFromSleepLog, {
    fetchPolicy: 'cache-and-network',
    variables: { id: getOriginalSleepLogId(id) },
  });
  return data?.getSleepLog?.stats;
}
