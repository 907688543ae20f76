/*
 * Sets the member's program and returns what was set up with it: the habits with targets and
 * priorities in two groups, the removed habits, and the check-ins with their schedules.
 */
import { graphql } from '@/data/gql';

export const SetProgram = graphql(`
  mutation SetProgram($input: SetProgramInput!) {
    setProgram(input: $input) {
      success
      programType
      primaryHabits {
        metricType
        targetValue
        priority
      }
      secondaryHabits {
        metricType
        targetValue
        priority
      }
      removedHabits
      configuredCheckIns {
        id
        checkIn {
          id
          title
          type
          subType
        }
        schedules {
          trigger
          activeAt
          notificationEnabled
        }
      }
    }
  }
`);
