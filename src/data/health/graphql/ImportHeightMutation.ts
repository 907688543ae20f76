/*
 * Imports height points; neither the list nor an item may be null.
 */
import { graphql } from '@/data/gql';

export const ImportHeightMutation = graphql(`
  mutation ImportHeightMutation($height: [MetricImport!]!) {
    importMetrics(input: { dataPoints: $height, type: HEIGHT })
  }
`);
