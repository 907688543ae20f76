/*
 * Mutation that reports one marketing event and selects no fields.
 */
import { graphql } from '@/data/gql';

export const TrackMarketingEvent = graphql(`
  mutation TrackMarketingEvent($input: MarketingEventInput!) {
    trackMarketingEvent(input: $input)
  }
`);
