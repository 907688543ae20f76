/*
 * Stores answers and reads back the same fields that GetDemographicsData selects.
 */
import { graphql } from '@/data/gql';

export const UpdateUserDemographics = graphql(`
  mutation UpdateUserDemographics($input: DemographicsParam!) {
    setDemographics(input: $input) {
      ...DemographicsFields
      activityLevel
    }
  }
`);
