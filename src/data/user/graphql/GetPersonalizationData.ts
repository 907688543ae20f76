import { graphql } from '@/data/gql';

export const GetPersonalizationData = graphql(`
  query GetPersonalizationData {
    me {
      demographics {
        dob
        sex
        metabolicKnowledge
        primaryInterest
        secondaryInterests
        weightManagementGoal
        medicalConditions
        goalObstacles
        goalValues {
          targetWeight
          targetWeightUnit
        }
      }
    }
  }
`);
