import { graphql } from '@/data/gql';

export const ListConversations = graphql(`
  query ListConversations(
    $filterByStatus: ConversationFilter
    $searchQuery: String
    $initiatedByMember: Boolean
  ) {
    listConversations(
      input: {
        filterByStatus: $filterByStatus
        searchQuery: $searchQuery
        initiatedByMember: $initiatedByMember
      }
    ) {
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
