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
          title
          description
          nowCardTitle
          nowCardDescription
          dismissible
          link
          image
          header
          buttonText
          buttonLink
          isVideoOnly
          featureInGuidedDayReview
          fullScreenImage
          pagedContent {
            pageHeadline
            pageBody
            pageCustomPartialContentIdentifier
            pageCustomFullPageContentIdentifier
            pageBackgroundImage
            pageVideoLink
            pageVideoThumbnailUrl
            pageAudioLink
          }
        }
        updatedAt
      }
    }
  }
`);
