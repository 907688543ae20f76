/*
 * Asks for the conversation about one object, which the type and the id name only together.
 */
import { graphql } from '@/data/gql';

export const GetConversationByReference = graphql(`
  query GetConversationByReference($referenceType: String!, $referenceId: String!) {
    getConversationByReference(input: { referenceType: $referenceType, referenceId: $referenceId }) {
      ...WholeConversationFields
    }
  }
`);
