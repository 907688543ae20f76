/*
 * Asks for one conversation by its id, including the parts of its messages.
 */
import { graphql } from '@/data/gql';

export const GetConversation = graphql(`
  query GetConversation($conversationId: String!) {
    getConversation(input: { conversationId: $conversationId }) {
      ...WholeConversationFields
    }
  }
`);
