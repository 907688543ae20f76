/*
 * Asks for lab results, optionally of one visit; `BiomarkerResult` is derived from this selection.
 */
import { graphql } from '@/data/gql';

export const GetResultsForUser = graphql(`
  query GetResultsForUser($visitId: String) {
    getResultsForUser(visitId: $visitId) {
      id
      type
      value
      unit
      visitId
      timestamp
      labLowerBound
      labUpperBound
      labQualitative
      metadata
      status
      visitTypeLabel
    }
  }
`);
