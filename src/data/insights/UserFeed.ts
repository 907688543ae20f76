import type { GetInsightsByClientDateRangeQuery } from '@/data/gql/graphql';

/** One insight that the backend has for the member. */
export type UserFeed = GetInsightsByClientDateRangeQuery['getInsightsByDays'][number]['feed'][number];

type UserFeedContent = NonNullable<UserFeed['content']>;
export type UserFeedPage = Partial<NonNullable<UserFeedContent['pagedContent']>[number]>;

/** As much of an insight as its story needs. The app's own cards hold no more. */
export interface InsightStory extends Pick<UserFeed, 'activeAt' | 'id' | 'identifier'> {
  content?:
    | (Partial<Omit<UserFeedContent, 'pagedContent'>> & { pagedContent?: UserFeedPage[] | null })
    | null;
}
