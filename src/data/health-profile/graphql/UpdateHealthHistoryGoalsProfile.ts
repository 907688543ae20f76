import { graphql } from '@/data/gql';

export const UpdateHealthHistoryGoalsProfile = graphql(`
  mutation UpdateHealthHistoryGoalsProfile($input: UpdateHealthHistoryGoalsProfileInput!) {
    updateHealthHistoryGoalsProfile(input: $input) {
      healthGoals
      medicalConditions
      medications
      supplements
      sleepHours
      stressLevel
      exerciseDays
      alcoholConsumption
      tobaccoUse
      dietApproach
      foodAllergies
    }
  }
`);
