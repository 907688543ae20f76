/*
 * Ends the active target of one metric, identified by metric alone.
 */
import { graphql } from '@/data/gql';

export const RemoveTarget = graphql(`
  mutation RemoveTarget($metricType: SupportedTargetMetricType!) {
    removeActiveHabitTarget(input: { metricType: $metricType })
  }
`);
