/*
 * Asks for a single number over a span of days; both dates are required.
 */
import { graphql } from '@/data/gql';

export const GetNumberOfDaysWithGlucoseDataForUser = graphql(`
  query GetNumberOfDaysWithGlucoseDataForUser($startDate: Date!, $endDate: Date!) {
    getNumberOfDaysWithGlucoseDataForUser(input: { startDate: $startDate, endDate: $endDate })
  }
`);
