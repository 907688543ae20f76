/*
 * Holds sample habits and works out how far they were met. attainmentsByDay takes the habits in
 * force on each date, keeps those with a ring and sets each goal beside the value that valueOf
 * reads from the day's metrics. findStreaks then joins the days on which a goal was met into
 * ranges, so it needs that output in order of date.
 */
import type { SupportedTargetMetricType as Metric, TargetAttainment } from '../types';
import { addDays, dayOf, daysBetween, MINUTE_MS } from './calendar';
import { dayMetrics, type MetricsOfDay } from './dayMetrics';
import type { HabitPeriod } from './HabitPeriod';
import type { History } from './history';
import type { SampleMember } from './members';

const HOUR_MS = 60 * MINUTE_MS;
const RINGS = 3;
/** The first weeks go without habits, and some of the later ones with another target. */
const BEGAN_DAYS_AGO = 75;
/**
 * On this day the protein target drops from 80 to 70 and steps take over from sleep.
 */
const CHANGED_DAYS_AGO = 33;

/** What Ann has set herself over the weeks. */
export function sampleHabits(member: SampleMember, today: string): HabitPeriod[] {
  if (!member.daysWithSensor) return [];
  const startDate = addDays(today, -BEGAN_DAYS_AGO);
  const changed = addDays(today, -CHANGED_DAYS_AGO);
  return [
    { metricType: 'total_protein', targetValue: 80, priority: 1, startDate, endDate: changed },
    { metricType: 'total_protein', targetValue: 70, priority: 1, startDate: changed },
    { metricType: 'total_fiber', targetValue: 25, priority: 2, startDate },
    { metricType: 'sleep_duration', targetValue: 7 * HOUR_MS, priority: 3, startDate, endDate: changed },
    { metricType: 'step_count', targetValue: 7000, priority: 3, startDate: changed },
    { metricType: 'water_intake', targetValue: 24, priority: 4, startDate: changed },
    { metricType: 'strenuous_workouts', targetValue: 2, priority: 5, startDate: changed },
  ];
}

/**
 * The start date counts and the end date does not, so on the day of a change just the new period
 * applies.
 */
export const inForce = (periods: HabitPeriod[], date: string) =>
  periods.filter(({ startDate, endDate }) => startDate <= date && (!endDate || endDate > date));

/**
 * Priorities 1 to 3 have a ring; water and workouts, at 4 and 5, have none.
 */
export const hasRing = ({ priority }: HabitPeriod) => priority >= 1 && priority <= RINGS;

const LIMITS: Metric[] = ['total_saturated_fat', 'net_carbs', 'total_calories'];
const WEEKLY: Metric[] = ['strenuous_workouts', 'spike_free_days', 'mindful_minutes'];
/**
 * A limit is met at or below its goal, other habits at or above. A missing value counts as 0,
 * which meets a limit but not a positive goal.
 */
const isMet = ({ metric, goal, actual }: TargetAttainment) =>
  LIMITS.includes(metric) ? (actual ?? 0) <= goal : (actual ?? 0) >= goal;

/** In the units of habits. A weekly one counts from Sunday on. */
function valueOf(metric: Metric, day: MetricsOfDay, week: MetricsOfDay[]): number {
  const { values } = day;
  const sum = (take: (day: MetricsOfDay) => number | null | undefined) =>
    week.reduce((total, other) => total + (take(other) ?? 0), 0);
  // The functions delay the work, so just the asked metric is computed. The Record type demands an
  // entry for every metric.
  const byMetric: Record<Metric, () => number | null | undefined> = {
    step_count: () => values.STEPS_SUM,
    // The metric is in minutes while habits count in milliseconds, as in the sleep target of 7 *
    // HOUR_MS.
    exercise_duration: () => (values.EXERCISE_DURATION ?? 0) * MINUTE_MS,
    sleep_duration: () => (values.SLEEP_DURATION ?? 0) * MINUTE_MS,
    total_protein: () => values.TOTAL_PROTEIN,
    total_fiber: () => values.TOTAL_FIBER,
    total_saturated_fat: () => values.TOTAL_SATURATED_FAT,
    net_carbs: () => values.NET_CARBS,
    total_calories: () => values.TOTAL_CALORIES,
    energy_balance: () => values.ENERGY_BALANCE,
    water_intake: () => values.WATER_INTAKE,
    strenuous_workouts: () => sum((other) => other.strenuousWorkouts),
    // Compares with 0 strictly, so a day without a spike count is not taken for a spike-free one.
    spike_free_days: () => sum((other) => Number(other.values.SPIKE_COUNT === 0)),
    mindful_minutes: () => sum((other) => other.values.MINDFUL_MINUTES),
  };
  return byMetric[metric]() ?? 0;
}

/**
 * A Sunday gives itself and a Wednesday the date three days earlier. A plain date is parsed as
 * UTC, so the weekday must be read in UTC too.
 */
const sundayBefore = (date: string) => addDays(date, -new Date(date).getUTCDay());

/** How the habits with a ring stand on each day that had any. */
export function attainmentsByDay(history: History, periods: HabitPeriod[], dates: string[], now: number) {
  const first = dates.at(0);
  const last = dates.at(-1);
  if (!first || !last) return [];
  // Starts at the Sunday before the first date; otherwise the weekly sums of the first dates would
  // lack days.
  const days = new Map(
    dayMetrics(history, daysBetween(sundayBefore(first), last), now).map((day) => [day.date, day]),
  );
  return dates.flatMap((date) => {
    const day = days.get(date);
    const habits = inForce(periods, date).filter(hasRing);
    if (!day || !habits.length) return [];
    // The week so far: days after `date` do not count towards it.
    const week = daysBetween(sundayBefore(date), date).flatMap((other) => days.get(other) ?? []);
    const attainments = habits.map(({ metricType, targetValue }) => ({
      metric: metricType,
      goal: targetValue,
      actual: valueOf(metricType, day, week),
    }));
    return [{ date, attainments }];
  });
}

/** Days in a row on which a daily habit was met. Today counts once it is. */
export function findStreaks(days: ReturnType<typeof attainmentsByDay>) {
  // Holds the latest streak of each metric. The same object is in `streaks`, so moving its end
  // date here also changes the result.
  const open = new Map<Metric, { metricType: Metric; startDate: string; endDate: string }>();
  const streaks = [];
  for (const { date, attainments } of days)
    for (const attainment of attainments) {
      if (WEEKLY.includes(attainment.metric) || !isMet(attainment)) continue;
      const running = open.get(attainment.metric);
      // The end date is the day after the last met one: met on Monday and Tuesday, a streak ends
      // on Wednesday. A day that was not met leaves the end behind, so the next met day starts a
      // new streak.
      if (running?.endDate === date) running.endDate = addDays(date, 1);
      else {
        const begun = { metricType: attainment.metric, startDate: date, endDate: addDays(date, 1) };
        open.set(attainment.metric, begun);
        streaks.push(begun);
      }
    }
  return streaks;
}

export const todayOf = (history: History, now: number) => dayOf(now, history.zone);
