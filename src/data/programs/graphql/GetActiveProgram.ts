/*
 * Asks for the program that the member follows now. `ProgramGoal.ts` takes its backend goal type
 * from this result.
 */
import { graphql } from '@/data/gql';

export const GetActiveProgram = graphql(`
  query GetActiveProgram {
    activeProgram {
      type
      definition {
        ...ProgramDefinitionFields
      }
      startDate
      habitConfigs {
        metricType
        recommendedValue
        defaultValue
        min
        max
      }
      goal {
        ...ProgramGoalFields
      }
    }
  }
`);
