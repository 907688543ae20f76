/*
 * Asks for the recommendations of the given types, with the details needed to show them.
 * `UserRecommendation` is derived from the result: sorting reads `startDate` and
 * `metadata.priority`, and the unread count reads `status` and `updatedAt`, so these must stay
 * selected.
 */
import { graphql } from '@/data/gql';

export const GetRecommendations = graphql(`
  query GetRecommendations($supportedTypes: [String!]!) {
    getRecommendations(input: { supportedTypes: $supportedTypes }) {
      id
      recommendationId
      type
      title
      description
      status
      source
      startDate
      endDate
      updatedAt
      metadata {
        currentTargetValue
        recommendedTargetValue
        reason
        metricType
        metricTypeToReplace
        programName
        programType
        articleUrl
        panelTypeName
        createdBy {
          id
          name
          title
        }
        priority
        habits {
          metricType
          recommendedTargetValue
          metricTypeToReplace
        }
      }
    }
  }
`);
