/*
 * Sends a member's rating of one reply, with an optional comment, to the backend as a GraphQL
 * mutation and passes the call through unlessRefused.
 */
import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { RateTideraGuideMessage } from './graphql/RateTideraGuideMessage';

interface MessageRating {
  traceId: string;
  /** 1 for a helpful reply, 0 for another. */
  rating: 0 | 1;
  comment: string | null;
}

export const rateTideraGuideMessageMutation = (variables: MessageRating) =>
  unlessRefused(cacheClient.mutate({ mutation: RateTideraGuideMessage, variables }));
