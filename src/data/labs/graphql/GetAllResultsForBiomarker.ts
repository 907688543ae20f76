/*
 * Asks for the results of one biomarker by its required key; unlike the query by visit, it also
 * selects `source`.
 */
import { graphql } from '@/data/gql';

export const GetAllResultsForBiomarker = graphql(`
  query GetAllResultsForBiomarker($biomarkerKey: String!) {
    getAllResultsForBiomarker(biomarkerKey: $biomarkerKey) {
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
      source
      visitTypeLabel
    }
  }
`);
