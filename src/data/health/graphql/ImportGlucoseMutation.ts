/*
 * Imports glucose points; the alias makes the result arrive under importGlucose, not
 * importMetrics.
 */
import { graphql } from '@/data/gql';

export const ImportGlucoseMutation = graphql(`
  mutation ImportGlucoseMutation($glucose: [MetricImport!]!) {
    importGlucose: importMetrics(input: { dataPoints: $glucose, type: GLUCOSE })
  }
`);
