import { graphql } from '@/data/gql';

export const GetHealthProfileValues = graphql(`
  query GetHealthProfileValues {
    healthHistoryGoalsProfile {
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
