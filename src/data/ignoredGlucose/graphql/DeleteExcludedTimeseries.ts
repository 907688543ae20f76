/*
 * The mutation that removes one excluded stretch, found by its id.
 */
import { graphql } from '@/data/gql';

export const DeleteExcludedTimeseries = graphql(`
  mutation DeleteExcludedTimeseries($id: String!) {
    deleteExcludedTimeseries(input: { id: $id })
  }
`);
