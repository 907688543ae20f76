import { graphql } from '@/data/gql';

export const UpdateUserDemographics = graphql(`
  mutation UpdateUserDemographics($input: DemographicsParam!) {
    setDemographics(input: $input) {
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
`);
