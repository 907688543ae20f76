import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import type { DailyAggregatedMetric } from '@/data/gql/graphql';
import { WeightCheckInImportMutation } from '@/data/health/graphql/WeightCheckInImportMutation';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { refetchWeightData } from './useRefetchWeightData';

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

/** Stores a weight as that of its day. It comes back with the day's statistics. */
export const useUpdateUserCurrentWeight = () =>
  useMutation({
    mutationFn: ({ timestamp, value }: EnteredWeight) =>
      weightCheckInImportMutation([{ clientDate: getClientDate(timestamp), value }]),
    // Also after a failure: only the answer may have been lost.
    onSettled() {
      refetchWeightData();
      // The day's weigh-in need not be asked for any more.
      refetchCheckInsData();
    },
    onError: (error) => logger.error('useUpdateUserCurrentWeight failed', { error }),
  });
