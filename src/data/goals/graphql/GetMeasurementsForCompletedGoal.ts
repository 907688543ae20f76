/*
 * Asks for all measurements of one completed goal by its id, without a date limit.
 */
import { graphql } from '@/data/gql';

export const GetMeasurementsForCompletedGoal = graphql(`
  query GetMeasurementsForCompletedGoal($goalId: String!) {
    getMeasurementsForCompletedGoal(input: { goalId: $goalId }) {
      type
      measurements {
        date
        value
      }
    }
  }
`);
