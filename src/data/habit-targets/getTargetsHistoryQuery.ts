/*
 * Requests a range of days in one traced call and strips unknown metrics from all three parts of
 * the answer.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetTargetAttainmentHistory } from './graphql/GetTargetAttainmentHistory';
import { isAvailableTarget, onlyKnownHabits } from './habitMetrics';

/** Targets, measured values and streaks between two days, both included. */
export const getTargetsHistoryQuery = tracer.wrap(
  'getTargetsHistoryQuery',
  async (startDate: string, endDate: string) => {
    const { allConfiguredTargets, history, streaks } = await graphqlRequestClient.request(
      GetTargetAttainmentHistory,
      { startDate, endDate },
    );
    // Attainments name their metric `metric`, not `metricType`, so they need a filter of their
    // own. A day left with no attainments stays in `history` with an empty list.
    return {
      allConfiguredTargets: onlyKnownHabits(allConfiguredTargets),
      history: history.map((day) => ({
        ...day,
        attainments: day.attainments.filter(({ metric }) => isAvailableTarget(metric)),
      })),
      streaks: onlyKnownHabits(streaks),
    };
  },
);
