/*
 * Fetches the how-to films outside the Apollo cache and keeps them in React Query's, where they
 * count as fresh for an hour under one shared key.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetCoreHowToVideosQuery } from '@/data/gql/graphql';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetCoreHowToVideos } from './graphql/GetCoreHowToVideos';

export type CoreHowToVideo = GetCoreHowToVideosQuery['coreHowToVideos'][number];

/**
 * Wraps the request alone, so films served from the cache are not traced.
 */
const getCoreHowToVideos = tracer.wrap(
  'getCoreHowToVideos',
  async () => (await graphqlRequestClient.request(GetCoreHowToVideos)).coreHowToVideos,
);

/** The short films on how to use the app. */
export const useCoreHowToVideos = () =>
  useQuery({ queryKey: ['coreHowToVideos'], queryFn: getCoreHowToVideos, staleTime: HOUR_MS });
