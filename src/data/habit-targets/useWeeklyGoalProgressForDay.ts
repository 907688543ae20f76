/*
 * Adds up the daily stats of a week, from its Sunday up to the given day, and keeps the sums in
 * the query cache under that day. The hook hands the day to the traced request, which works out
 * the first day itself.
 */
import { useQuery } from '@tanstack/react-query';
import { startOfWeek } from 'date-fns/startOfWeek';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetWeeklyGoalActualsForDay } from './graphql/GetWeeklyGoalActualsForDay';
import { habitTargetKeys } from './habitTargetKeys';
import type { TargetPerMetric } from './TargetPerMetric';

/** What the habits that count by the week have come to since Sunday. Empty when the backend knows no day of it. */
const getWeeklyGoalActualsForDay = tracer.wrap(
  'getWeeklyGoalActualsForDay',
  async (endDate: string): Promise<TargetPerMetric> => {
    // For Wednesday 2025-06-18 this is 2025-06-15. For a Sunday the range is that one day.
    const startDate = formatDate(startOfWeek(parseDate(endDate), { weekStartsOn: 0 }));
    const { getDayStats: days } = await graphqlRequestClient.request(GetWeeklyGoalActualsForDay, {
      startDate,
      endDate,
    });
    // Without this, a week with no days would add up to zeros and look like a week in which
    // nothing was done.
    if (!days.length) return {};
    // A day without a value adds 0, so it does not spoil the sum of the others.
    const sum = (valueOf: (day: (typeof days)[number]) => number | null | undefined) =>
      days.reduce((total, day) => total + (valueOf(day) ?? 0), 0);
    return {
      mindful_minutes: sum((day) => day.mindfulMinutes),
      spike_free_days: sum((day) => day.spikeFreeDays),
      strenuous_workouts: sum((day) => day.strenuousWorkouts),
    };
  },
);

export const useWeeklyGoalProgressForDay = (date: string, enabled: boolean) =>
  useQuery({
    queryKey: habitTargetKeys.weeklyProgressForDay(date),
    // An answer counts as fresh for 30 seconds, and a hook that mounts within them shares it
    // without a new request.
    queryFn: () => getWeeklyGoalActualsForDay(date),
    enabled,
    staleTime: 30_000,
  });
