/*
 * Asks for a filtered list of conversations. The reference is added here because the shared
 * fragment leaves it out. All three variables may be absent.
 */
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
      ...ConversationFields
      referenceType
      referenceId
    }
  }
`);
