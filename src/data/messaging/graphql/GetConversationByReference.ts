import { graphql } from '@/data/gql';

export const GetConversationByReference = graphql(`
  query GetConversationByReference($referenceType: String!, $referenceId: String!) {
    getConversationByReference(input: { referenceType: $referenceType, referenceId: $referenceId }) {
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
