/*
 * Reads challenges from the backend and caches them for components. Each query function sends one
 * GraphQL request under a tracer name and unwraps the answer, and a hook puts it under a key that
 * begins with 'challenges'. That shared first part is what refetchChallengeData invalidates, so a
 * new query needs it too in order to be reloaded after joining or leaving.
 */
import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GoalType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetAllPastChallenges } from './graphql/GetAllPastChallenges';
import { GetAvailableChallenges } from './graphql/GetAvailableChallenges';
import { GetChallengeAdherence } from './graphql/GetChallengeAdherence';
import { GetChallengeAdherenceById } from './graphql/GetChallengeAdherenceById';
import { GetUserChallengeEnrollments } from './graphql/GetUserChallengeEnrollments';
import { useChallengeExperienceEnabled } from './useChallengeExperienceEnabled';

/**
 * Five minutes, 300,000 ms: data younger than this is served from the cache without a new request,
 * unless it has been invalidated.
 */
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;
const PAGE_SIZE = 10;

/**
 * Exported because the mutations call it directly, past the cache, to find out whether a write has
 * arrived.
 */
export const getUserChallengeEnrollmentsQuery = tracer.wrap('getUserChallengeEnrollmentsQuery', async () => {
  const answer = await graphqlRequestClient.request(GetUserChallengeEnrollments);
  return answer.getUserChallengeEnrollments;
});

/** The challenges that the member follows, will follow, and has followed last. */
export function useGetUserChallengeEnrollmentsQuery() {
  return useQuery({
    queryKey: ['challenges', 'enrollments'],
    queryFn: getUserChallengeEnrollmentsQuery,
    placeholderData: keepPreviousData,
  });
}

/** Whether the member's challenges have a place in the app. They keep it while they are not known. */
export function useAreChallengesShown(): boolean {
  // isLoading and isLoadingError concern the first load. When a later refetch fails, the data from
  // before stays and decides.
  const { data, isLoading, isLoadingError } = useGetUserChallengeEnrollmentsQuery();
  const isEnabled = useChallengeExperienceEnabled();
  // With the flag on, a first load that is running or has failed gives true. After that, at least
  // one of the three enrollments must be there.
  return (
    isEnabled &&
    (isLoading ||
      isLoadingError ||
      !!(data?.activeChallenge ?? data?.upcomingChallenge ?? data?.completedChallenge))
  );
}

const getChallengeAdherenceByIdQuery = tracer.wrap(
  'getChallengeAdherenceByIdQuery',
  async (challengeId: string) => {
    const answer = await graphqlRequestClient.request(GetChallengeAdherenceById, { input: { challengeId } });
    return answer.getChallengeAdherenceById;
  },
);

/**
 * The id is part of the key, so challenges are cached apart from each other.
 */
export const useGetChallengeDetailsQuery = (challengeId: string) =>
  useQuery({
    queryKey: ['challenges', 'details', challengeId],
    queryFn: () => getChallengeAdherenceByIdQuery(challengeId),
    staleTime: STALE_AFTER_MS,
  });

const getChallengeAdherenceQuery = tracer.wrap('getChallengeAdherenceQuery', async (date: string) => {
  const answer = await graphqlRequestClient.request(GetChallengeAdherence, { input: { date } });
  return answer.getChallengeAdherence;
});

/** The challenge that the member followed on a "yyyy-MM-dd" day. */
export const useGetChallengeAdherenceQuery = (date: string, enabled: boolean) =>
  useQuery({
    queryKey: ['challenges', 'challengeAdherence', date],
    queryFn: () => getChallengeAdherenceQuery(date),
    staleTime: STALE_AFTER_MS,
    enabled,
  });

/**
 * The offset counts challenges, not pages.
 */
const getAllPastChallengesQuery = tracer.wrap('getAllPastChallengesQuery', async (offset: number) => {
  const input = { limit: PAGE_SIZE, offset };
  const { getAllPastChallenges } = await graphqlRequestClient.request(GetAllPastChallenges, { input });
  return getAllPastChallenges;
});

export const useGetAllPastChallengesQuery = () =>
  useInfiniteQuery({
    queryKey: ['challenges', 'allPast', PAGE_SIZE],
    queryFn: ({ pageParam }) => getAllPastChallengesQuery(pageParam),
    initialPageParam: 0,
    // The next offset is the number of challenges loaded so far: after pages of 10 and 10 it is
    // 20. A missing page counts as 0, and null ends the list when the last page is missing or
    // reports no more.
    getNextPageParam: (last, pages) =>
      last?.hasMore ? pages.reduce((count, page) => count + (page?.challenges.length ?? 0), 0) : null,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });

/**
 * The request names the one goal type that is supported here; another type has to be added to this
 * list to be asked for.
 */
const getAvailableChallengesQuery = tracer.wrap('getAvailableChallengesQuery', async () => {
  const input = { supportedChallengeTypes: [GoalType.ImproveBiomarkerApob] };
  const { getAvailableChallenges } = await graphqlRequestClient.request(GetAvailableChallenges, { input });
  return getAvailableChallenges;
});

/**
 * Derived from the query's answer, so it follows the fields that GetAvailableChallenges selects.
 */
export type AvailableChallenge = Awaited<ReturnType<typeof getAvailableChallengesQuery>>[number];

/** The challenges that the member can join, or could under some condition. */
export const useAvailableChallenges = () =>
  useQuery({ queryKey: ['challenges', 'available'], queryFn: getAvailableChallengesQuery });
