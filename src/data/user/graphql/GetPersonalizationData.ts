/*
 * Reads the shared demographics fields alone, without activityLevel.
 */
import { graphql } from '@/data/gql';

export const GetPersonalizationData = graphql(`
  query GetPersonalizationData {
    me {
      demographics {
        ...DemographicsFields
      }
    }
  }
`);
