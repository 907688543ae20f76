/*
 * Imports sleep stages, all passed within a single required input object.
 */
import { graphql } from '@/data/gql';

export const ImportSleepStagesMutation = graphql(`
  mutation ImportSleepStagesMutation($input: ImportSleepStagesInput!) {
    importSleepStages(input: $input)
  }
`);
