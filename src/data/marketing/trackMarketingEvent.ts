/*
 * Sends a marketing event to the backend inside a trace; a failed request is left to the caller,
 * as nothing is caught.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { MarketingEventInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { TrackMarketingEvent } from './graphql/TrackMarketingEvent';

export const trackMarketingEvent = tracer.wrap('trackMarketingEvent', (input: MarketingEventInput) =>
  graphqlRequestClient.request(TrackMarketingEvent, { input }),
);
