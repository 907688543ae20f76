/*
 * Loads the measurements of a goal page by page and merges them into one list for each type. An
 * active goal is read backwards from today, each page naming the end of the one before it; a
 * completed goal comes whole in a single page. `useGoalMeasurementsSince` builds on the merged
 * result and keeps asking for pages until they reach far enough back.
 */
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { endOfWeek } from 'date-fns/endOfWeek';
import { useEffect, useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { ProgramGoal } from '@/data/programs/ProgramGoal';
import { formatDate, getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { tracer } from '@/lib/instrumentation/tracer';

import { goalKeys } from './goalKeys';
import { type GoalMeasurementGroup, mergeGoalMeasurementGroups } from './goalMeasurements';
import { GetMeasurementsForActiveGoal } from './graphql/GetMeasurementsForActiveGoal';
import { GetMeasurementsForCompletedGoal } from './graphql/GetMeasurementsForCompletedGoal';

type Goal = Pick<ProgramGoal, 'id' | 'isActive'> | null;
/**
 * Null marks the first page, for which the request names no end.
 */
type LastDay = string | null;

interface GoalMeasurementsPage {
  measurementsByType: GoalMeasurementGroup[];
  /** Where the next page ends. */
  nextPageParam?: string;
  hasNextPage: boolean;
}

const PAGE_DAYS = 90;
/** There was nothing to measure before. */
const FIRST_DAY = '2022-01-01';
/**
 * It has no `nextPageParam`, so what is built from it is also the last page.
 */
const NO_PAGE: GoalMeasurementsPage = { measurementsByType: [], hasNextPage: false };

const getMeasurementsForActiveGoalQuery = tracer.wrap(
  'getMeasurementsForActiveGoalQuery',
  async (toDate?: string) => {
    const answer = await graphqlRequestClient.request(GetMeasurementsForActiveGoal, { toDate });
    return answer.getMeasurementsForActiveGoal;
  },
);
const getMeasurementsForCompletedGoalQuery = tracer.wrap(
  'getMeasurementsForCompletedGoalQuery',
  async (goalId: string) => {
    const answer = await graphqlRequestClient.request(GetMeasurementsForCompletedGoal, { goalId });
    return answer.getMeasurementsForCompletedGoal;
  },
);

/** Weeks stay whole: the page before this one ends on a Saturday. */
function getEndOfPageBefore(day: string): string | undefined {
  // From "2024-05-15", 90 days back is Thursday "2024-02-15", and its week ends on Saturday
  // "2024-02-17".
  const end = formatDate(endOfWeek(parseDate(shiftClientDate(day, -PAGE_DAYS)), { weekStartsOn: 0 }));
  // The dates are compared as text, which works because the year comes first, then month and day.
  // Undefined stops the paging.
  return end >= FIRST_DAY ? end : undefined;
}

async function getPage(goal: Goal, lastDay: LastDay): Promise<GoalMeasurementsPage> {
  if (!goal) return NO_PAGE;
  if (!goal.isActive)
    return { ...NO_PAGE, measurementsByType: await getMeasurementsForCompletedGoalQuery(goal.id) };
  const measurementsByType = await getMeasurementsForActiveGoalQuery(lastDay ?? undefined);
  // The first page has no day to count from, so today takes its place.
  const nextPageParam = getEndOfPageBefore(lastDay ?? getTodaysDateFormatted());
  return { measurementsByType, nextPageParam, hasNextPage: nextPageParam !== undefined };
}

/** What was measured for a goal, in pages, the newest first. */
export const useGetGoalMeasurementsQuery = (goal: Goal) =>
  useInfiniteQuery<GoalMeasurementsPage, Error, InfiniteData<GoalMeasurementsPage>, unknown[], LastDay>({
    queryKey: [...goalKeys.measurements, goal?.id, 'v2'],
    queryFn: ({ pageParam }) => getPage(goal, pageParam),
    initialPageParam: null,
    // Undefined tells the query that there are no more pages. The page's own `hasNextPage` plays
    // no part in this.
    getNextPageParam: ({ nextPageParam }) => nextPageParam,
    enabled: goal !== null,
    staleTime: 5 * 60_000,
    gcTime: 30 * 60_000,
  });

/** The same, by type of measurement. */
export function useGetGoalMeasurements(goal: Goal) {
  const { data, fetchNextPage, hasNextPage, isError, isFetching } = useGetGoalMeasurementsQuery(goal);
  // Pages come newest first and the merge keeps the first entry of a day, so where pages overlap
  // the newer page counts.
  return useMemo(
    () => ({
      measurements: mergeGoalMeasurementGroups(
        data?.pages.flatMap(({ measurementsByType }) => measurementsByType) ?? [],
      ),
      nextPageToFetch: data?.pages.at(-1)?.nextPageParam,
      fetchNextPage,
      hasNextPage,
      isError,
      isFetching,
    }),
    [data, fetchNextPage, hasNextPage, isError, isFetching],
  );
}

/** The measurements of a goal at least back to a moment. */
export function useGoalMeasurementsSince(goal: Goal, since?: number) {
  const goalMeasurements = useGetGoalMeasurements(goal);
  const { fetchNextPage, isError, isFetching, nextPageToFetch } = goalMeasurements;
  // Each page that arrives changes the inputs and runs this again, so the pages load one after
  // another. With `since` on 20 February and a next page that ends on 17 February, it stops.
  useEffect(() => {
    // A page that failed is not asked for again and again: the next visit does it.
    if (isFetching || isError || !nextPageToFetch || since === undefined) return;
    if (parseDate(nextPageToFetch).getTime() >= since) void fetchNextPage();
  }, [fetchNextPage, isError, isFetching, nextPageToFetch, since]);
  return goalMeasurements;
}
