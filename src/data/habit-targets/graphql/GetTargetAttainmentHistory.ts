import { graphql } from '@/data/gql';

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
