import { graphql } from '@/data/gql';

export const UserFeedTemplateContentQuery = graphql(`
  query UserFeedTemplateContentQuery($identifier: String!) {
    getUserFeedTemplateByIdentifier(identifier: $identifier) {
      identifier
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
    }
  }
`);
