/*
 * Marks all conversations read and asks for nothing back but a count.
 */
import { graphql } from '@/data/gql';

export const MarkAllConversationsRead = graphql(`
  mutation MarkAllConversationsRead {
    markAllConversationsRead {
      updatedCount
    }
  }
`);
