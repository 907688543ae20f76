/*
 * Requests the member over GraphQL and holds the cache key that the readers and writers of that
 * answer share.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetMeQuery } from '@/data/gql/graphql';

import { GetMe } from './graphql/GetMe';

export type Me = GetMeQuery['me'];

export const ME_QUERY_KEY = ['me'];

export const getMe = (): Promise<GetMeQuery> => graphqlRequestClient.request(GetMe);
