/*
 * Sets a goal and gets it back as `ProgramGoalFields`.
 */
import { graphql } from '@/data/gql';

export const SetGoal = graphql(`
  mutation SetGoal($input: GoalInput!) {
    setGoal(input: $input) {
      ...ProgramGoalFields
    }
  }
`);
