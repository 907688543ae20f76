/*
 * Asks for the program of one given day; unlike the active program, it comes with an `endDate`.
 */
import { graphql } from '@/data/gql';

export const GetProgramForDate = graphql(`
  query GetProgramForDate($date: Date!) {
    programForDate(date: $date) {
      type
      definition {
        ...ProgramDefinitionFields
      }
      startDate
      endDate
      goal {
        ...ProgramGoalFields
      }
    }
  }
`);
