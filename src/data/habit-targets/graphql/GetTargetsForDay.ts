/*
 * Asks for one day's targets with their priorities; the day is required, `includeAll` is not.
 */
import { graphql } from '@/data/gql';

export const GetTargetsForDay = graphql(`
  query GetTargetsForDay($clientDate: Date!, $includeAll: Boolean) {
    getHabitTargetsForDay(input: { clientDate: $clientDate, includeAll: $includeAll }) {
      metricType
      targetValue
      priority
    }
  }
`);
