/*
 * Imports exercise as one required input object instead of typed data points.
 */
import { graphql } from '@/data/gql';

export const ImportExerciseMutation = graphql(`
  mutation ImportExerciseMutation($input: ImportExerciseInput!) {
    importExercise(input: $input)
  }
`);
