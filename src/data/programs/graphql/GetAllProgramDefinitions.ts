/*
 * `ProgramDefinition.ts` derives its backend type from this result.
 */
import { graphql } from '@/data/gql';

export const GetAllProgramDefinitions = graphql(`
  query GetAllProgramDefinitions {
    allProgramDefinitions {
      ...ProgramDefinitionFields
    }
  }
`);
