/*
 * Sends the data of a marketing user to the backend inside a trace, without a retry or catch of
 * its own.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { MarketingUserInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { UpsertMarketingUser } from './graphql/UpsertMarketingUser';

export const upsertMarketingUser = tracer.wrap('upsertMarketingUser', (input: MarketingUserInput) =>
  graphqlRequestClient.request(UpsertMarketingUser, { input }),
);
