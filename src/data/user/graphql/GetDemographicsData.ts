import { graphql } from '@/data/gql';

export const GetDemographicsData = graphql(`
  query GetDemographicsData {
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
        activityLevel
        goalValues {
          targetWeight
          targetWeightUnit
        }
      }
    }
  }
`);
