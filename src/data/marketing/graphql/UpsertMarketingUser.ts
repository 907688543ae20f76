/*
 * Mutation that hands over a marketing user and selects no fields.
 */
import { graphql } from '@/data/gql';

export const UpsertMarketingUser = graphql(`
  mutation UpsertMarketingUser($input: MarketingUserInput!) {
    upsertMarketingUser(input: $input)
  }
`);
