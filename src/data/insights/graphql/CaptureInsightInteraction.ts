/*
 * Sends an insight's id and one interaction type, and selects no fields of the answer.
 */
import { graphql } from '@/data/gql';

export const CaptureInsightInteraction = graphql(`
  mutation CaptureInsightInteraction($id: String!, $interactionType: InsightInteractionType!) {
    captureInsightInteraction(insightId: $id, interactionType: $interactionType)
  }
`);
