/*
 * Asks for the blood draw visits with status and times, without a type label.
 */
import { graphql } from '@/data/gql';

export const GetPhlebotomyVisitHistory = graphql(`
  query GetPhlebotomyVisitHistory {
    phlebotomyVisitHistory {
      id
      status
      visitTimestamp
      resultsTimestamp
    }
  }
`);
