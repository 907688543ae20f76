import { graphql } from '@/data/gql';

export const GetInsightsByDays = graphql(`
  query GetInsightsByDays($startDate: Date!, $endDate: Date!, $includeDismissed: Boolean) {
    getInsightsByDays(
      input: { startDate: $startDate, endDate: $endDate, includeDismissed: $includeDismissed }
    ) {
      ...feedByDay
    }
  }

  fragment feedByDay on FeedByDays {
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
`);
