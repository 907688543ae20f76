import { graphql } from '@/data/gql';

export const SetConversationArchived = graphql(`
  mutation SetConversationArchived($conversationId: String!, $archived: Boolean!) {
    setConversationArchived(input: { conversationId: $conversationId, archived: $archived }) {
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
