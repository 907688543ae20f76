/*
 * Defines the query for the templates of a range of days. The Template type in
 * syncUserFeedTemplates.ts follows from its selection, and toRow passes further fields on to the
 * stored row unchanged.
 */
import { graphql } from '@/data/gql';

export const PaginatedUserFeedTemplatesInRange = graphql(`
  query PaginatedUserFeedTemplatesInRange(
    $fromDate: Date!
    $toDate: Date!
    $lookupDirection: LookupDirection!
    $schemaVersion: Int!
  ) {
    paginatedUserFeedTemplateInRange(
      input: {
        fromDate: $fromDate
        toDate: $toDate
        lookupDirection: $lookupDirection
        schemaVersion: $schemaVersion
      }
    ) {
      userFeedTemplates {
        id
        pubId
        state
        identifier
        contentTemplate {
          ...UserFeedContentFields
        }
        updatedAt
      }
    }
  }
`);
