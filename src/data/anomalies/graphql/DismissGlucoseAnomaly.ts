/*
 * Dismisses one anomaly on the backend by its id.
 */
import { graphql } from '@/data/gql';

export const DismissGlucoseAnomaly = graphql(`
  mutation DismissGlucoseAnomaly($id: String!) {
    dismissGlucoseAnomaly(anomalyId: $id)
  }
`);
