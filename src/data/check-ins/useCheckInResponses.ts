/*
 * Reads the member's check-in answers for a list of days and turns them into the form the app
 * shows, skipping those it cannot show. One query hook does the fetching, caching, refetching and
 * error logging; the hooks for a single day, for today and for a time range are built on it.
 * Answers for a range are fetched by whole days and then cut down to the exact moments.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import type { CheckInType } from '@/data/gql/enums';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { logger } from '@/lib/instrumentation/logger';

import { checkInKeys } from './checkInKeys';
import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { type CheckInResponse, toCheckInResponse } from './CheckInResponse';
import { getUserCheckInResponsesQuery } from './getUserCheckInResponsesQuery';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;
/**
 * One shared array, so that the memo of the time range and other users of the list see no new
 * value on each render while there is no data.
 */
const NONE: CheckInResponse[] = [];

export async function fetchResponses(clientDates: string[], supportedTypes: CheckInType[]) {
  const responses = await getUserCheckInResponsesQuery({ clientDates, supportedTypes });
  return responses.flatMap((response) => {
    // One that cannot be shown must not take the member's others with it.
    if (response.numericAnswer === null) {
      logger.warn('Check Ins - Skipping response without a number', { responseId: response.id });
      return [];
    }
    const known = toCheckInResponse(response);
    // flatMap takes a single object as one entry and an empty array as none, so each answer is
    // mapped or dropped in one pass.
    if (known) return known;
    logger.warn('Check Ins - Skipping response with an unknown question', { responseId: response.id });
    return [];
  });
}

/** The member's answers of the given days, "yyyy-MM-dd". */
export function useGetCheckInResponsesQuery(
  clientDates: string[],
  supportedTypes: CheckInType[] = SUPPORTED_CHECK_IN_TYPES,
) {
  const query = useQuery({
    queryKey: [...checkInKeys.responses, clientDates, supportedTypes],
    queryFn: () => fetchResponses(clientDates, supportedTypes),
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  const { data = NONE, error, refetch } = query;
  useRefetchOnAppReturn(refetch);
  useEffect(() => {
    if (error) logger.error('Check Ins - Error fetching check-in responses', { error: String(error) });
  }, [error]);
  return { ...query, data };
}

export const useCheckInResponsesForClientDate = (clientDate: string, supportedTypes?: CheckInType[]) =>
  useGetCheckInResponsesQuery([clientDate], supportedTypes);

export const useCheckInResponsesForToday = (supportedTypes?: CheckInType[]) =>
  useCheckInResponsesForClientDate(useTodaysDateStr(), supportedTypes);

/** The answers given between two moments, both included. */
export function useCheckInResponsesForTimeRange(
  startTimestamp: number,
  endTimestamp: number,
  supportedTypes?: CheckInType[],
) {
  // Answers are fetched by day, so a range from 22:00 to 06:00 the next morning asks for both
  // days, and the filter below drops what lies before 22:00 or after 06:00.
  const days = [getClientDate(startTimestamp), getClientDate(endTimestamp)];
  const { data, error, isLoading } = useGetCheckInResponsesQuery(days, supportedTypes);
  const value = useMemo(
    () => data.filter(({ timestamp }) => timestamp >= startTimestamp && timestamp <= endTimestamp),
    [data, endTimestamp, startTimestamp],
  );
  return { value, isLoading, error };
}
