/*
 * Imports mindfulness through its own field, not as typed data points.
 */
import { graphql } from '@/data/gql';

export const ImportMindfulnessMutation = graphql(`
  mutation ImportMindfulnessMutation($input: ImportMindfulnessInput!) {
    importMindfulness(input: $input)
  }
`);
