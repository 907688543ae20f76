import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { arrangeCheckInsOfDay } from './arrangeCheckInsOfDay';
import { checkInKeys } from './checkInKeys';
import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import type { ConfiguredCheckIn } from './ConfiguredCheckIn';
import { getCheckInsForUserQuery } from './getCheckInsForUserQuery';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 10 * 60_000;
const NONE: ConfiguredCheckIn[] = [];

const queryKeyFor = (clientDate: string) => [...checkInKeys.checkIns, clientDate];

/** What is known of the day's check-ins without asking the backend. */
export const getCachedCheckIns = (clientDate: string) =>
  queryClient.getQueryData<ConfiguredCheckIn[]>(queryKeyFor(clientDate));

/** The check-ins of a day, "yyyy-MM-dd", that the member's program asks for. */
export function useCheckInsDataForProgramsSupportedTypes(
  clientDate: string,
  { includeExpired = false }: { includeExpired?: boolean } = {},
) {
  const {
    data: fetched = NONE,
    dataUpdatedAt,
    isError,
    isLoading,
    isLoadingError,
    refetch,
  } = useQuery({
    queryKey: queryKeyFor(clientDate),
    queryFn: async () => {
      const input = { clientDates: [clientDate], supportedTypes: SUPPORTED_CHECK_IN_TYPES };
      return (await getCheckInsForUserQuery(input)).flatMap(({ checkIns }) => checkIns);
    },
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  useRefetchOnAppReturn(refetch);
  // What is due is told anew with each answer of the backend and each return to the app; no clock drives the list.
  // A list that is still on view after midnight stays as it was at the end of its day.
  const [, endOfDay] = useTimeRangeForDay(clientDate);
  const now = Math.min(Math.max(useUpdatedNow().now, dataUpdatedAt), endOfDay);
  const checkIns = useMemo(
    () => (includeExpired ? fetched : arrangeCheckInsOfDay(fetched, now)),
    [fetched, includeExpired, now],
  );
  const hasCheckIns = fetched.length > 0;
  return {
    checkIns,
    now,
    isLoading,
    isError,
    isLoadingError,
    hasCheckIns,
    allCheckInsHidden: hasCheckIns && !checkIns.length,
    refetch,
  };
}
