import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { RemoveTarget } from './graphql/RemoveTarget';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { useHabitTargetMutation } from './useHabitTargetMutation';

const removeTargetMutation = tracer.wrap(
  'removeTargetMutation',
  async (metricType: SupportedTargetMetricType) => {
    await graphqlRequestClient.request(RemoveTarget, { metricType });
  },
);

export const useRemoveHabit = () =>
  useHabitTargetMutation({
    mutationFn: ({ metric }) => removeTargetMutation(metric),
    changeTargets: (targets, { metric }) => targets.filter(({ metricType }) => metricType !== metric),
    changeHistory: (day, { metric }) =>
      useHabitHistoryStore.getState().optimisticallyRemoveHabit({ day, metric }),
  });
