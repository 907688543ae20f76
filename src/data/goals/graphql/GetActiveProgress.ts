/*
 * Asks for the active goal's dates and its day-by-day history.
 */
import { graphql } from '@/data/gql';

export const GetActiveProgress = graphql(`
  query GetActiveProgress {
    getProgressForActiveGoal {
      dueDate
      predictedEndDate
      daysHistory {
        date
        isMet
      }
    }
  }
`);
