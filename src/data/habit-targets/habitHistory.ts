import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { logger } from '@/lib/instrumentation/logger';

import { byDisplayOrder } from './habitMetrics';

type Metric = SupportedTargetMetricType;

/** How a habit stands on one day, in the metric's unit. */
export interface HabitAttainment {
  metric: Metric;
  /** The target in force that day. */
  goal: number;
  actual: number;
}

/** A day within a streak of two days or more. */
export interface HabitStreakDay {
  metric: Metric;
  type: 'start' | 'ongoing' | 'end';
  /** Which day of its streak it is, counted from 1. */
  streakCount: number;
}

/** A time during which one target held. */
export interface HabitTargetConfiguration {
  startDate: string;
  /** The first day on which it no longer holds. */
  endDate?: string | null;
  targetValue: number;
}

/** What the backend tells of a range of days. */
export interface HabitHistoryPage {
  allConfiguredTargets: { metricType: Metric; history: HabitTargetConfiguration[] }[];
  /** The earliest day first. */
  history: { date: string; attainments: { metric: Metric; goal: number; actual?: number | null }[] }[];
  /** The last day of which it tells. Without it, the one that was asked for. */
  lastDay?: string;
  /** `endDate` is the day after the last one. */
  streaks: { metricType: Metric; startDate: string; endDate?: string | null }[];
}

export interface PagedHabitHistory {
  /** The newest range first. */
  pages: HabitHistoryPage[];
  /** The last day of each page. A page without one ends today. */
  pageParams: (string | null | undefined)[];
}

/** How many days before its last one a page reaches. */
export const HISTORY_PAGE_DAYS = 31;

export type DayMap<T> = ReadonlyMap<string, readonly T[]>;

function daysBetween(first: string, last: string): string[] {
  const count = differenceInCalendarDays(parseDate(last), parseDate(first)) + 1;
  return Array.from({ length: Math.max(0, count) }, (_, i) => shiftClientDate(first, i));
}

function uniqueBy<T>(items: readonly T[], keyOf: (item: T) => string): T[] {
  const byKey = new Map<string, T>();
  for (const item of items) if (!byKey.has(keyOf(item))) byKey.set(keyOf(item), item);
  return [...byKey.values()];
}

function collectConfigurations(pages: readonly HabitHistoryPage[]): Map<Metric, HabitTargetConfiguration[]> {
  const byMetric = new Map<Metric, HabitTargetConfiguration[]>();
  for (const { metricType, history } of pages.flatMap((page) => page.allConfiguredTargets))
    byMetric.set(metricType, [...(byMetric.get(metricType) ?? []), ...history]);
  for (const [metric, list] of byMetric)
    byMetric.set(
      metric,
      uniqueBy(list, ({ startDate, endDate }) => `${startDate} ${endDate}`).toSorted((one, other) =>
        one.startDate < other.startDate ? -1 : Number(one.startDate > other.startDate),
      ),
    );
  return byMetric;
}

const sorted = (attainments: HabitAttainment[]) =>
  attainments.toSorted((one, other) => byDisplayOrder(one.metric, other.metric));

/** The habits that were in force on a day of which nothing else is known. */
function goalsOfDay(day: string, configurations: Map<Metric, HabitTargetConfiguration[]>): HabitAttainment[] {
  return sorted(
    [...configurations].flatMap(([metric, list]) => {
      const inForce = list.findLast(
        ({ startDate, endDate }) => startDate <= day && (!endDate || endDate > day),
      );
      return inForce ? [{ metric, goal: inForce.targetValue, actual: 0 }] : [];
    }),
  );
}

function streakDays(pages: readonly HabitHistoryPage[]): Map<string, HabitStreakDay[]> {
  const byDay = new Map<string, HabitStreakDay[]>();
  const streaks = uniqueBy(
    pages.flatMap((page) => page.streaks),
    ({ metricType, startDate, endDate }) => `${metricType} ${startDate} ${endDate}`,
  );
  for (const { metricType, startDate, endDate } of streaks) {
    const lastDay = shiftClientDate(endDate ?? getTodaysDateFormatted(), -1);
    if (startDate > lastDay)
      logger.error('[getNewStreakDataByDay] Invalid streak date range:', {
        metricType,
        streakStart: startDate,
        streakEnd: endDate,
        firstStreakDay: parseDate(startDate).toISOString(),
        lastStreakDay: parseDate(lastDay).toISOString(),
      });
    if (startDate >= lastDay) continue;
    for (const [index, day] of daysBetween(startDate, lastDay).entries()) {
      const type = day === lastDay ? 'end' : index === 0 ? 'start' : 'ongoing';
      const entry: HabitStreakDay = { metric: metricType, type, streakCount: index + 1 };
      byDay.set(day, [...(byDay.get(day) ?? []), entry]);
    }
  }
  return byDay;
}

/** Lays the loaded pages out by day. */
export function layOutHabitHistory({ pages, pageParams }: PagedHabitHistory) {
  const configurationsByMetric = collectConfigurations(pages);
  const ranges = pages.map(({ lastDay }, index) => {
    // What was loaded yesterday tells nothing of today.
    const last = lastDay ?? pageParams[index] ?? getTodaysDateFormatted();
    return { first: shiftClientDate(last, -HISTORY_PAGE_DAYS), last };
  });
  const progressByDay = new Map<string, readonly HabitAttainment[]>();
  for (const { first, last } of ranges)
    for (const day of daysBetween(first, last))
      progressByDay.set(day, goalsOfDay(day, configurationsByMetric));
  for (const { date, attainments } of pages.flatMap(({ history }) => history))
    progressByDay.set(date, sorted(attainments.map((habit) => ({ ...habit, actual: habit.actual ?? 0 }))));
  const days = [...progressByDay.keys()].toSorted();
  return {
    progressByDay,
    configurationsByMetric,
    streaksByDay: streakDays(pages),
    /** The days of which the pages tell. */
    firstDay: days.at(0) ?? '',
    lastDay: days.at(-1) ?? '',
  };
}
