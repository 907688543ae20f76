/*
 * Asks for the day stats of a date range, limited to the three weekly metrics.
 */
import { graphql } from '@/data/gql';

export const GetWeeklyGoalActualsForDay = graphql(`
  query GetWeeklyGoalActualsForDay($startDate: Date!, $endDate: Date!) {
    getDayStats(input: { startDate: $startDate, endDate: $endDate }) {
      mindfulMinutes
      spikeFreeDays
      strenuousWorkouts
    }
  }
`);
