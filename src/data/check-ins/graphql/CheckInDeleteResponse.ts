/*
 * Deletes an answer by its id; the result has no subfields.
 */
import { graphql } from '@/data/gql';

export const CheckInDeleteResponse = graphql(`
  mutation CheckInDeleteResponse($id: String!) {
    checkInDeleteResponse(id: $id)
  }
`);
