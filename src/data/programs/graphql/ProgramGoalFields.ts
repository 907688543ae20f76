/*
 * Shared by the queries for the active program and a day's program.
 */
import { graphql } from '@/data/gql';

export const ProgramGoalFields = graphql(`
  fragment ProgramGoalFields on ProgramGoal {
    id
    type
    startDate
    endDate
    targetValue
    isActive
  }
`);
