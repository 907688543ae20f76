/*
 * Marks one conversation read and asks for its fields, the user state among them.
 */
import { graphql } from '@/data/gql';

export const MarkConversationRead = graphql(`
  mutation MarkConversationRead($conversationId: String!) {
    markConversationRead(input: { conversationId: $conversationId }) {
      ...ConversationFields
    }
  }
`);
