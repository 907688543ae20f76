/*
 * Sets the target of one metric as a whole number; the priority may be omitted.
 */
import { graphql } from '@/data/gql';

export const ConfigureTarget = graphql(`
  mutation ConfigureTarget($metricType: SupportedTargetMetricType!, $target: Int!, $priority: Int) {
    configureHabitTarget(input: { metricType: $metricType, targetValue: $target, priority: $priority })
  }
`);
