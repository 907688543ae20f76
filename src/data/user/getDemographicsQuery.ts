/*
 * Asks for the member's demographics within a function that the tracer wraps.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetDemographicsDataQuery } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetDemographicsData } from './graphql/GetDemographicsData';

export type UserDemographics = NonNullable<GetDemographicsDataQuery['me']['demographics']>;

export const getDemographicsQuery = tracer.wrap(
  'getDemographicsQuery',
  async (): Promise<UserDemographics | null> => {
    const { me } = await graphqlRequestClient.request(GetDemographicsData);
    // TanStack Query takes undefined from a query function for a failure, so missing demographics
    // have to be null.
    return me.demographics ?? null;
  },
);
