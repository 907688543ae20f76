/*
 * Asks for the visits that have results; `LabVisit` takes its shape from here.
 */
import { graphql } from '@/data/gql';

export const GetAllVisitsWithResultsAvailable = graphql(`
  query GetAllVisitsWithResultsAvailable {
    getAllVisitsWithResultsAvailable {
      id
      status
      visitTimestamp
      resultsTimestamp
      visitTypeLabel
    }
  }
`);
