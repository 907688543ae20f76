/*
 * Sends an entered weight to the backend as the metric of one client day. The sends share one
 * turn, so that two entries go out one after the other, and each hands `writeOrFind` both the
 * write and a lookup that can tell whether the value is already there. Once it is settled, either
 * way, weights and check-ins are loaded anew.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import { PaginatedDayStatsInRange } from '@/data/dayStats/graphql/PaginatedDayStatsInRange';
import type { DailyAggregatedMetric } from '@/data/gql/graphql';
import { WeightCheckInImportMutation } from '@/data/health/graphql/WeightCheckInImportMutation';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { inTurn } from '@/lib/inTurn';

import { refetchWeightData } from './useRefetchWeightData';
import { WEIGHT_TURN } from './weightConstants';

interface EnteredWeight {
  timestamp: Date | number;
  /** Pounds. */
  value: number;
}

export const weightCheckInImportMutation = tracer.wrap(
  'weightCheckInImportMutation',
  async (dataPoints: DailyAggregatedMetric[]) => {
    const { importDailyMetrics } = await graphqlRequestClient.request(WeightCheckInImportMutation, {
      dataPoints,
    });
    return importDailyMetrics;
  },
);

/**
 * Asks for a single day by giving it as both ends of the range. The average has to equal the value
 * exactly: after 160 was sent, a stored 160 answers true and 160.5 false.
 */
async function isStored(clientDate: string, value: number): Promise<boolean> {
  const day = { fromDate: clientDate, toDate: clientDate };
  const answer = await graphqlRequestClient.request(PaginatedDayStatsInRange, day);
  return answer.paginatedDayStatsInRange.paginatedDayStatsInRange.some(
    ({ weightAvg }) => weightAvg === value,
  );
}

/** Stores a weight as that of its day. It comes back with the day's statistics. */
export const useUpdateUserCurrentWeight = () =>
  useMutation({
    mutationFn: ({ timestamp, value }: EnteredWeight) =>
      inTurn(WEIGHT_TURN, () => {
        // Taken from the entry's own time and not from the time of sending, so an entry that waits
        // for its turn past midnight keeps its day.
        const clientDate = getClientDate(timestamp);
        return writeOrFind(
          () => weightCheckInImportMutation([{ clientDate, value }]),
          () => isStored(clientDate, value),
        );
      }),
    // Also after a failure: only the answer may have been lost.
    onSettled() {
      refetchWeightData();
      // The day's weigh-in need not be asked for any more.
      refetchCheckInsData();
    },
    onError: (error) => logger.error('useUpdateUserCurrentWeight failed', { error }),
  });
