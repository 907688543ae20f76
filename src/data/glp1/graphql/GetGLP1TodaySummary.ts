/*
 * Query for the summary of today, with its texts, action and source.
 */
import { graphql } from '@/data/gql';

export const GetGLP1TodaySummary = graphql(`
  query GetGLP1TodaySummary {
    glp1TodaySummary {
      date
      headline
      insight
      nextStep
      actionId
      actionFingerprint
      source
      generatedAt
    }
  }
`);
