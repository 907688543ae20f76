/*
 * Lets components join or leave a challenge and brings the cached data up to date afterwards. Both
 * hooks hand writeOrFind the write and a lookup in the member's enrollments, so that a write whose
 * reply got lost can still be recognised as done. Once a mutation has settled, the affected
 * queries are invalidated whether it succeeded or failed.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { checkInKeys } from '@/data/check-ins/checkInKeys';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { invalidateProgramCaches } from '@/data/programs/invalidateProgramCaches';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { AbandonChallenge } from './graphql/AbandonChallenge';
import { JoinChallenge } from './graphql/JoinChallenge';
import { refetchChallengeData } from './refetchChallengeData';
import { getUserChallengeEnrollmentsQuery } from './useChallenges';

const joinChallengeMutation = tracer.wrap('joinChallengeMutation', async (challengeId: string) => {
  const { joinChallenge } = await graphqlRequestClient.request(JoinChallenge, { input: { challengeId } });
  // A request can go through and still answer with a falsy value. Throwing turns that into a
  // failure, which would otherwise pass for a successful join.
  if (!joinChallenge) throw new Error('The challenge was not joined');
});

const abandonChallengeMutation = tracer.wrap('abandonChallengeMutation', async (challengeId: string) => {
  const { abandonChallenge } = await graphqlRequestClient.request(AbandonChallenge, {
    input: { challengeId },
  });
  if (!abandonChallenge) throw new Error('The challenge was not left');
});

/**
 * Asks the backend rather than the query cache, since the cache may date from before the write. A
 * completed challenge does not count as enrolled, and without any enrollments the answer is false.
 */
async function isEnrolled(challengeId: string): Promise<boolean> {
  const enrollments = await getUserChallengeEnrollmentsQuery();
  return [enrollments?.activeChallenge, enrollments?.upcomingChallenge].some(
    (challenge) => challenge?.challengeId === challengeId,
  );
}

/** A challenge brings along its program, habits and check-ins. */
export const useJoinChallenge = () =>
  useMutation({
    mutationFn: (challengeId: string) =>
      writeOrFind(
        () => joinChallengeMutation(challengeId),
        () => isEnrolled(challengeId),
      ),
    onSuccess: (_, challengeId) =>
      logger.info('[useJoinChallenge] Successfully joined challenge', { challengeId }),
    onError: (error, challengeId) =>
      logger.error('[useJoinChallenge] Failed to join challenge', { challengeId, error: String(error) }),
    // Also after a failure: only the answer may have been lost.
    onSettled: () => {
      // Nothing here is awaited, so the mutation settles without waiting for the reloads.
      void refetchChallengeData();
      void refetchOnboardingTasks();
      invalidateProgramCaches();
      void queryClient.invalidateQueries({ queryKey: checkInKeys.defaults });
    },
  });

export const useAbandonChallenge = () =>
  useMutation({
    // The lookup is the reverse of the one for joining: leaving has worked once the challenge is
    // neither active nor upcoming.
    mutationFn: (challengeId: string) =>
      writeOrFind(
        () => abandonChallengeMutation(challengeId),
        async () => !(await isEnrolled(challengeId)),
      ),
    onSettled: () => {
      void refetchChallengeData();
      void refetchOnboardingTasks();
    },
  });
