import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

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

export const sendHabitChange = ({ metric, target, priority }: HabitChange): Promise<void> =>
  target === undefined ? removeTargetMutation(metric) : configureTargetMutation(metric, target, priority);
