/*
 * The content of a feed entry, shared by feedByDay and UserFeedTemplateContentQuery, so a field
 * added or removed here changes both answers and the types in UserFeed.
 */
import { graphql } from '@/data/gql';

export const UserFeedContentFields = graphql(`
  fragment UserFeedContentFields on UserFeedContent {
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
`);
