import type { GetInsightsByClientDateRangeQuery } from '@/data/gql/graphql';

/** One insight that the backend has for the member. */
export type UserFeed = GetInsightsByClientDateRangeQuery['getInsightsByDays'][number]['feed'][number];
