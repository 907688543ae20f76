import { graphql } from '@/data/gql';

/**
 * One page of the history. The next one ends at the earliest day of this one's `history`. There is none when this one
 * is empty or when its earliest day is not earlier than that of the page before: it would go on for ever.
 */
export const GetTargetAttainmentHistory = graphql(`
  query GetTargetAttainmentHistory($startDate: Date!, $endDate: Date!) {
    allConfiguredTargets: getHabitTargetHistory(startDate: $startDate, endDate: $endDate) {
      metricType
      history {
        startDate
        endDate
        targetValue
      }
    }
    history: getTargetAttainmentHistory(startDate: $startDate, endDate: $endDate) {
      date
      attainments {
        metric
        goal
        actual
      }
    }
    streaks: getHabitStreaksForRange(startDate: $startDate, endDate: $endDate) {
      metricType
      startDate
      endDate
    }
  }
`);
