import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { ConfigureTarget } from './graphql/ConfigureTarget';
import { RemoveTarget } from './graphql/RemoveTarget';
import { type HabitTarget, hasRing } from './habitMetrics';
import { readPresentHabits } from './readPresentHabits';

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

/** Whether the habit is as the change has left it. The backend finds a place for one without a ring. */
export function isChanged(
  habits: readonly HabitTarget[],
  { metric, target, priority }: HabitChange,
): boolean {
  const habit = habits.find(({ metricType }) => metricType === metric);
  if (!habit || target === undefined) return !habit && target === undefined;
  const hasPlace =
    priority === undefined || (hasRing(priority) ? habit.priority === priority : !hasRing(habit.priority));
  return hasPlace && habit.targetValue === Math.round(target);
}

export async function sendHabitChange(change: HabitChange): Promise<void> {
  const { metric, target, priority } = change;
  await writeOrFind(
    () =>
      target === undefined ? removeTargetMutation(metric) : configureTargetMutation(metric, target, priority),
    async () => isChanged(await readPresentHabits(), change),
  );
}
