/*
 * The fullest set of conversation fields, for reading a single one. Beyond the list's fragment it
 * has the reference, and for each message the trace id and the parts.
 */
import { graphql } from '@/data/gql';

export const WholeConversationFields = graphql(`
  fragment WholeConversationFields on Conversation {
    id
    userId
    otherUserId
    type
    title
    userState
    createdAt
    updatedAt
    referenceType
    referenceId
    lastMessage {
      ...ConversationMessageFields
      langfuseTraceId
      messageParts
    }
    messages {
      ...ConversationMessageFields
      langfuseTraceId
      messageParts
    }
  }
`);
