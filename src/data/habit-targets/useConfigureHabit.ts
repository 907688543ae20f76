import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { ConfigureTarget } from './graphql/ConfigureTarget';
import { type HabitTarget, hasRing } from './habitMetrics';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { useHabitTargetMutation } from './useHabitTargetMutation';

interface ConfigureHabitVariables {
  metric: SupportedTargetMetricType;
  /** In the metric's unit. */
  target: number;
  /** Left out, a habit keeps its own. */
  priority?: number;
  skipInvalidation?: boolean;
}

const configureTargetMutation = tracer.wrap(
  'configureTargetMutation',
  async (metricType: SupportedTargetMetricType, target: number, priority?: number) => {
    await graphqlRequestClient.request(ConfigureTarget, {
      metricType,
      // The backend takes whole numbers only, but may recommend others.
      target: Math.round(target),
      ...(priority === undefined ? {} : { priority }),
    });
  },
);

function withTarget(
  targets: HabitTarget[],
  { metric, target, priority }: ConfigureHabitVariables,
): HabitTarget[] {
  if (!targets.some(({ metricType }) => metricType === metric))
    return [
      ...targets,
      { metricType: metric, targetValue: target, priority: priority ?? targets.length + 1 },
    ];
  return targets.map((habit) =>
    habit.metricType === metric
      ? { ...habit, targetValue: target, priority: priority ?? habit.priority }
      : habit,
  );
}

/** Sets the target of a habit, and adds the habit if the member does not have it yet. */
export const useConfigureHabit = () =>
  useHabitTargetMutation<ConfigureHabitVariables>({
    mutationFn: ({ metric, target, priority }) => configureTargetMutation(metric, target, priority),
    changeTargets: withTarget,
    changeHistory(day, { metric, target, priority }) {
      const { optimisticallyRemoveHabit, optimisticallyUpdateHabitGoal } = useHabitHistoryStore.getState();
      if (hasRing(priority)) optimisticallyUpdateHabitGoal({ day, metric, newGoal: target });
      else optimisticallyRemoveHabit({ day, metric });
    },
  });
