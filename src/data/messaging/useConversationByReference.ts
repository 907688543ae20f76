/*
 * Looks up the conversation about one object and, if asked to, polls until there is one. A ref
 * counts the requests for the present reference: the query function raises the count, and the
 * refetch interval and the two returned flags read it to tell polling from giving up.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';

import { CONVERSATION_BY_REFERENCE_QUERY_KEY } from './conversationKeys';
import { getConversationByReferenceQuery } from './conversationQueries';
import { useLogFailure } from './useLogFailure';

interface Options {
  /** Asks again until somebody has written about the object. */
  pollUntilFound?: boolean;
  pollInterval?: number;
  maxPollAttempts?: number;
}

/** The conversation about one object of the app, such as a logged meal. */
export function useConversationByReference(
  referenceType: string | null,
  referenceId: string | null,
  { pollUntilFound = false, pollInterval = 2 * SECOND_MS, maxPollAttempts = 15 }: Options = {},
) {
  const reference = `${referenceType} ${referenceId}`;
  // A ref, because counting must not cause a render by itself.
  const attempts = useRef({ reference, count: 0 });
  // Reset during the render, before the flags below are worked out, so a new reference starts with
  // all its tries.
  if (attempts.current.reference !== reference) attempts.current = { reference, count: 0 };
  const hasTriesLeft = () => attempts.current.count < maxPollAttempts;

  const query = useQuery({
    queryKey: [CONVERSATION_BY_REFERENCE_QUERY_KEY, referenceType, referenceId],
    queryFn() {
      if (!referenceType || !referenceId) return null;
      // Counts every request, retries and manual refetches too. With the defaults, the first
      // request and 14 more at intervals of 2 seconds use up the 15 tries.
      attempts.current.count++;
      return getConversationByReferenceQuery(referenceType, referenceId);
    },
    staleTime: 10 * SECOND_MS,
    gcTime: 5 * MINUTE_MS,
    enabled: referenceType !== null && referenceId !== null,
    // Only null keeps the polling going. Undefined, as after a first load that failed, does not
    // start it.
    refetchInterval: ({ state }) =>
      pollUntilFound && state.data === null && hasTriesLeft() ? pollInterval : false,
  });
  useLogFailure(query.error, 'Error fetching conversation by reference', { referenceType, referenceId });
  const isMissing = pollUntilFound && query.data === null;
  // Spreading reads every field of the result, so a change in any of them renders anew, and the
  // flags then see the latest count.
  return { ...query, isPolling: isMissing && hasTriesLeft(), hasTimedOut: isMissing && !hasTriesLeft() };
}
