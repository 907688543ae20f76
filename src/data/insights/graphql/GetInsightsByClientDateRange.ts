import { graphql } from '@/data/gql';

export const GetInsightsByClientDateRange = graphql(`
  query GetInsightsByClientDateRange($startDate: Date!, $endDate: Date!) {
    getInsightsByDays(input: { startDate: $startDate, endDate: $endDate, includeDismissed: true }) {
      clientDate
      feed {
        id
        identifier
        activeAt
        content {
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
        firstClickedAt
        dismissedAt
        shouldSolicitFeedback
        modalDismissedAt
        category
        sourceId
      }
    }
  }
`);
