/*
 * Imports data points as heights only, since the type is fixed here.
 */
import { graphql } from '@/data/gql';

export const ImportMetrics = graphql(`
  mutation importMetrics($dataPoints: [MetricImport!]!) {
    importMetrics(input: { type: HEIGHT, dataPoints: $dataPoints })
  }
`);
