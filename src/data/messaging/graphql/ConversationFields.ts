/*
 * The conversation fields for the list and for the answers to writes, with messages but without
 * the reference.
 */
import { graphql } from '@/data/gql';

export const ConversationFields = graphql(`
  fragment ConversationFields on Conversation {
    id
    userId
    otherUserId
    type
    title
    userState
    createdAt
    updatedAt
    lastMessage {
      ...ConversationMessageFields
    }
    messages {
      ...ConversationMessageFields
    }
  }
`);
