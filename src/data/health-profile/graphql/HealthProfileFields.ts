/*
 * Names the fields of the profile once, so that reading and saving bring back the same set.
 */
import { graphql } from '@/data/gql';

export const HealthProfileFields = graphql(`
  fragment HealthProfileFields on HealthHistoryGoalsProfile {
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
`);
