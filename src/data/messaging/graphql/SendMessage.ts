import { graphql } from '@/data/gql';

export const SendMessage = graphql(`
  mutation SendMessage($conversationId: String!, $body: String!) {
    sendMessage(input: { conversationId: $conversationId, body: $body }) {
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
`);
