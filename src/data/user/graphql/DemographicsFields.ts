/*
 * Holds the answers that several operations spread, so that a field added here reaches all of
 * them.
 */
import { graphql } from '@/data/gql';

export const DemographicsFields = graphql(`
  fragment DemographicsFields on Demographics {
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
`);
