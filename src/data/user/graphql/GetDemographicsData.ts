/*
 * Reads the shared demographics fields and activityLevel, which the fragment lacks.
 */
import { graphql } from '@/data/gql';

export const GetDemographicsData = graphql(`
  query GetDemographicsData {
    me {
      demographics {
        ...DemographicsFields
        activityLevel
      }
    }
  }
`);
