/*
 * Asks for the active goal's measurements, grouped by type; `toDate` may be left out.
 */
import { graphql } from '@/data/gql';

export const GetMeasurementsForActiveGoal = graphql(`
  query GetMeasurementsForActiveGoal($toDate: Date) {
    getMeasurementsForActiveGoal(input: { toDate: $toDate }) {
      type
      measurements {
        date
        value
      }
    }
  }
`);
