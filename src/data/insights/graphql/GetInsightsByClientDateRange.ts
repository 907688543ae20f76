/*
 * Reads the feed day by day between two dates, with dismissed entries included.
 */
import { graphql } from '@/data/gql';

export const GetInsightsByClientDateRange = graphql(`
  query GetInsightsByClientDateRange($startDate: Date!, $endDate: Date!) {
    getInsightsByDays(input: { startDate: $startDate, endDate: $endDate, includeDismissed: true }) {
      ...feedByDay
    }
  }
`);
