/*
 * Imports menstruation through its own field, with one required input object.
 */
import { graphql } from '@/data/gql';

export const ImportMenstruationMutation = graphql(`
  mutation ImportMenstruationMutation($input: ImportMenstruationInput!) {
    importMenstruation(input: $input)
  }
`);
