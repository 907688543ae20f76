/*
 * Asks for the calculated biological age beside the chronological one.
 */
import { graphql } from '@/data/gql';

export const GetBiologicalAge = graphql(`
  query GetBiologicalAge {
    calculateBiologicalAge {
      chronologicalAge
      biologicalAge
    }
  }
`);
