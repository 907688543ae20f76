/*
 * Reads a feed template by its identifier, with the same content fields as feed entries have.
 */
import { graphql } from '@/data/gql';

export const UserFeedTemplateContentQuery = graphql(`
  query UserFeedTemplateContentQuery($identifier: String!) {
    getUserFeedTemplateByIdentifier(identifier: $identifier) {
      identifier
      content {
        ...UserFeedContentFields
      }
    }
  }
`);
