/*
 * Asks for the stored health profile, in the fields of the shared fragment.
 */
import { graphql } from '@/data/gql';

export const GetHealthProfileValues = graphql(`
  query GetHealthProfileValues {
    healthHistoryGoalsProfile {
      ...HealthProfileFields
    }
  }
`);
