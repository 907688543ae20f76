import { graphql } from '@/data/gql';

export const GetConversation = graphql(`
  query GetConversation($conversationId: String!) {
    getConversation(input: { conversationId: $conversationId }) {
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
        langfuseTraceId
        messageParts
      }
      messages {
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
        langfuseTraceId
        messageParts
      }
    }
  }
`);
