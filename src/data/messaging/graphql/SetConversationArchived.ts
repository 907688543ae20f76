/*
 * Archives a conversation or brings it back, as the flag says, and asks for its fields.
 */
import { graphql } from '@/data/gql';

export const SetConversationArchived = graphql(`
  mutation SetConversationArchived($conversationId: String!, $archived: Boolean!) {
    setConversationArchived(input: { conversationId: $conversationId, archived: $archived }) {
      ...ConversationFields
    }
  }
`);
