import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { tracer } from '@/lib/instrumentation/tracer';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { ConfigureTarget } from './graphql/ConfigureTarget';
import { RemoveTarget } from './graphql/RemoveTarget';

export const configureTargetMutation = tracer.wrap(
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

export const removeTargetMutation = tracer.wrap(
  'removeTargetMutation',
  async (metricType: SupportedTargetMetricType) => {
    await graphqlRequestClient.request(RemoveTarget, { metricType });
  },
);

/** A habit as it shall be from now on. */
export interface HabitChange {
  metric: SupportedTargetMetricType;
  /** In the metric's unit. Without one the habit ends. */
  target?: number;
  /** Left out, a habit keeps its own. */
  priority?: number;
}

async function isChanged({ metric, target, priority }: HabitChange): Promise<boolean> {
  const habits = await getTargetsForDayQuery(getTodaysDateFormatted(), true);
  const habit = habits.find(({ metricType }) => metricType === metric);
  if (!habit || target === undefined) return !habit && target === undefined;
  return habit.targetValue === Math.round(target) && (priority ?? habit.priority) === habit.priority;
}

export async function sendHabitChange(change: HabitChange): Promise<void> {
  const { metric, target, priority } = change;
  await writeOrFind(
    () =>
      target === undefined ? removeTargetMutation(metric) : configureTargetMutation(metric, target, priority),
    () => isChanged(change),
  );
}
