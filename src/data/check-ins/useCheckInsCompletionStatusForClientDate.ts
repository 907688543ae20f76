/*
 * Tells how far the member has come with the check-ins of one day. The query is cached under that
 * day and gives back a list of days, from which the hook picks the status list of the day it was
 * asked for. A failed fetch is logged and also handed to the caller, together with refetch.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import type { CheckInStateFragmentFragment, GetCheckInInputV2 } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { checkInKeys } from './checkInKeys';
import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { GetCheckInsCompletionData } from './graphql/GetCheckInsCompletionData';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

/** How many answers a day asks for of one check-in, and how many the member has given. */
export type CheckInCompletionStatus = CheckInStateFragmentFragment;

/**
 * Shared by all renders without data, so that effects and memos that depend on the list do not run
 * again for nothing.
 */
const NONE: CheckInCompletionStatus[] = [];

const getCheckInsCompletionDataQuery = tracer.wrap(
  'getCheckInsCompletionDataQuery',
  async (input: GetCheckInInputV2) => {
    const answer = await graphqlRequestClient.request(GetCheckInsCompletionData, { input });
    return answer.getCheckInsCompletionData;
  },
);

export function useCheckInsCompletionStatusForClientDate(clientDate: string) {
  const { data, error, isError, isLoading, refetch } = useQuery({
    queryKey: [...checkInKeys.completion, [clientDate]],
    queryFn: () =>
      getCheckInsCompletionDataQuery({ clientDates: [clientDate], supportedTypes: SUPPORTED_CHECK_IN_TYPES }),
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  useRefetchOnAppReturn(refetch);
  useEffect(() => {
    if (error) logger.error('Check Ins - Error fetching check-ins completion data', { error: String(error) });
  }, [error]);
  // The day is found by its date, not its place in the answer. While nothing is loaded, or when
  // the day is absent, the caller gets the empty list and must look at isLoading and isError to
  // tell these cases apart.
  const ofDay = data?.find((day) => day.clientDate === clientDate);
  return { data: ofDay?.checkInStatus ?? NONE, isLoading, isError, error, refetch };
}
