import { graphql } from '@/data/gql';

export const MarkConversationRead = graphql(`
  mutation MarkConversationRead($conversationId: String!) {
    markConversationRead(input: { conversationId: $conversationId }) {
      id
      userId
      otherUserId
      type
      title
      userState
      createdAt
      updatedAt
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
      }
    }
  }
`);
