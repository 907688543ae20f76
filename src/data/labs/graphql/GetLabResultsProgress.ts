/*
 * Asks how many results are received, expected and pending; the visit id is optional.
 */
import { graphql } from '@/data/gql';

export const GetLabResultsProgress = graphql(`
  query GetLabResultsProgress($visitId: String) {
    getLabResultsProgress(visitId: $visitId) {
      receivedCount
      expectedCount
      pendingCount
    }
  }
`);
