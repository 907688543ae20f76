/*
 * The message fields shared by both conversation fragments and the answer to a sent message.
 */
import { graphql } from '@/data/gql';

export const ConversationMessageFields = graphql(`
  fragment ConversationMessageFields on ConversationMessage {
    id
    conversationId
    sender {
      userId
      type
      name
    }
    recipientUserId
    body
    timestamp
  }
`);
