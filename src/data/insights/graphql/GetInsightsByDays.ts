/*
 * Like GetInsightsByClientDateRange, except that the caller decides through includeDismissed
 * whether dismissed entries come too.
 */
import { graphql } from '@/data/gql';

export const GetInsightsByDays = graphql(`
  query GetInsightsByDays($startDate: Date!, $endDate: Date!, $includeDismissed: Boolean) {
    getInsightsByDays(
      input: { startDate: $startDate, endDate: $endDate, includeDismissed: $includeDismissed }
    ) {
      ...feedByDay
    }
  }
`);
