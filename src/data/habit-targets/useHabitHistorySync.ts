import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useLayoutEffect } from 'react';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { loadHabitHistoryUntil } from './cachedHabits';
import { getTargetsHistoryQuery } from './getTargetsHistoryQuery';
import { HISTORY_PAGE_DAYS, type HabitHistoryPage } from './habitHistory';
import { habitTargetKeys } from './habitTargetKeys';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { takeBackHabitsOfLastRun } from './writeHabitsInTurn';

type LastDay = string | null;

async function getPage(param: LastDay): Promise<HabitHistoryPage> {
  const lastDay = param ?? getTodaysDateFormatted();
  return {
    ...(await getTargetsHistoryQuery(shiftClientDate(lastDay, -HISTORY_PAGE_DAYS), lastDay)),
    lastDay,
  };
}

/** The next page ends on the earliest day of this one. One that reaches no further back is the last. */
export function getNextPageParam({ history }: HabitHistoryPage, _: unknown, lastDay: LastDay): LastDay {
  const earliest = history[0]?.date;
  return earliest && earliest < (lastDay ?? getTodaysDateFormatted()) ? earliest : null;
}

export const useHabitProgressHistory = () =>
  useInfiniteQuery<HabitHistoryPage, Error, InfiniteData<HabitHistoryPage, LastDay>, string[], LastDay>({
    queryKey: habitTargetKeys.history(),
    queryFn: ({ pageParam }) => getPage(pageParam),
    initialPageParam: null,
    getNextPageParam,
  });

/** Fills the history of habits, as far back as some view has asked for, and mends what the last run has left half-done. */
export function useHabitHistorySync(): void {
  const { data, hasNextPage, isFetching, isError, fetchNextPage } = useHabitProgressHistory();
  const earliestDateToLoad = useHabitHistoryStore((store) => store.earliestDateToLoad);
  const oldestLoadedDay = data?.pages.at(-1)?.history[0]?.date;

  // What the phone knows from before is there at the first frame.
  useLayoutEffect(() => {
    if (data) useHabitHistoryStore.getState().updateStoreWithFetchedData(data);
  }, [data]);
  const hasFailed = isError && !isFetching;
  useLayoutEffect(() => useHabitHistoryStore.setState({ hasFailed }), [hasFailed]);
  const isWhole = !!data && !hasNextPage && !isError;
  useLayoutEffect(() => {
    if (!isFetching) useHabitHistoryStore.setState({ isWhole });
  }, [isFetching, isWhole]);

  useEffect(() => void takeBackHabitsOfLastRun(), []);

  const today = useTodaysDateStr();
  useEffect(() => loadHabitHistoryUntil(today), [today]);

  useEffect(() => {
    // A page that failed is asked for again with the next change of the history, not at once and without end.
    if (!earliestDateToLoad || !oldestLoadedDay || !hasNextPage || isFetching || isError) return;
    if (earliestDateToLoad < oldestLoadedDay) void fetchNextPage();
  }, [earliestDateToLoad, oldestLoadedDay, hasNextPage, isFetching, isError, fetchNextPage]);
}
