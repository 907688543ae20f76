/*
 * Sends a message to a conversation and asks for the message back, not the conversation.
 */
import { graphql } from '@/data/gql';

export const SendMessage = graphql(`
  mutation SendMessage($conversationId: String!, $body: String!) {
    sendMessage(input: { conversationId: $conversationId, body: $body }) {
      ...ConversationMessageFields
    }
  }
`);
