/*
 * Turns a member's history into metrics per day, summaries over periods and pages of past values.
 * Each query opens its own cache of days with openDays and hands it on to the helpers for periods
 * and averages, so ranges that overlap within a query share their days. The queries that page
 * through the past use firstDay to learn how far back to look.
 */
import type { Asker } from '../backend';
import { addDays, dayOf, daysBetween } from '../sample/calendar';
import { dayMetrics, type MetricsOfDay } from '../sample/dayMetrics';
import { averageOf, periodOf, valuesOf } from '../sample/metricPeriods';
import type { DayAggregateMetric, Resolvers, TrendMetric } from '../types';

const MINUTE_MS = 60_000;

const UNITS: Partial<Record<TrendMetric, string>> = {
  GLUCOSE_AVG: 'mg/dL',
  GLUCOSE_STD: 'mg/dL',
  WAKING_GLUCOSE_AVG: 'mg/dL',
  SPIKE_DURATION: 'mins',
  SLEEP_DURATION: 'mins',
  EXERCISE_DURATION: 'mins',
  MINDFUL_MINUTES: 'mins',
  STEPS_SUM: 'steps',
  HEART_RATE_AVG: 'bpm',
  WEIGHT_AVG: 'lbs',
  TOTAL_CALORIES: 'cal',
  TOTAL_CALORIES_BURNED: 'cal',
  ENERGY_BALANCE: 'cal',
  TOTAL_CARBS: 'g',
  TOTAL_FAT: 'g',
  TOTAL_PROTEIN: 'g',
  TOTAL_FIBER: 'g',
  TOTAL_SUGAR: 'g',
  TOTAL_ADDED_SUGAR: 'g',
  TOTAL_SATURATED_FAT: 'g',
  NET_CARBS: 'g',
  WATER_INTAKE: 'oz',
  BASAL_BODY_TEMPERATURE_AVG: '°F',
};

/** Reads each day once, however many metrics and periods ask for it. */
function openDays({ history, now }: Asker) {
  // Lives as long as the returned function, which is one query, so a change in the history is seen
  // by the next one.
  const known = new Map<string, MetricsOfDay>();
  return (from: string, to: string) => {
    const dates = daysBetween(from, to);
    // Only dates that are not in the map go to dayMetrics; a second range that overlaps the first
    // costs just its new days.
    const missing = dates.filter((date) => !known.has(date));
    if (missing.length) for (const day of dayMetrics(history(), missing, now())) known.set(day.date, day);
    // Reads from the map in the order of the dates, whatever order they were computed in. A date
    // for which dayMetrics gave nothing is left out.
    return dates.flatMap((date) => known.get(date) ?? []);
  };
}

/** In the units of habit targets: durations in milliseconds. */
function aggregateMetrics({ values, strenuousWorkouts }: MetricsOfDay): DayAggregateMetric[] {
  // An absent duration stays null instead of turning into 0; 30 minutes become 1,800,000.
  const inMs = (minutes?: number | null) => (typeof minutes === 'number' ? minutes * MINUTE_MS : null);
  // Durations pass through inMs, but mindful_minutes stay in minutes. spike_free_days is 1 only
  // when the count of spikes is exactly 0, so a day without a count gives 0.
  const byType = {
    step_count: values.STEPS_SUM,
    exercise_duration: inMs(values.EXERCISE_DURATION),
    sleep_duration: inMs(values.SLEEP_DURATION),
    total_calories: values.TOTAL_CALORIES,
    total_protein: values.TOTAL_PROTEIN,
    total_fat: values.TOTAL_FAT,
    total_carbs: values.TOTAL_CARBS,
    total_fiber: values.TOTAL_FIBER,
    total_sugar: values.TOTAL_SUGAR,
    total_added_sugar: values.TOTAL_ADDED_SUGAR,
    total_saturated_fat: values.TOTAL_SATURATED_FAT,
    net_carbs: values.NET_CARBS,
    water_intake: values.WATER_INTAKE,
    mindful_minutes: values.MINDFUL_MINUTES,
    strenuous_workouts: strenuousWorkouts,
    spike_free_days: values.SPIKE_COUNT === 0 ? 1 : 0,
    total_calories_burned: values.TOTAL_CALORIES_BURNED,
    energy_balance: values.ENERGY_BALANCE,
    glucose_avg: values.GLUCOSE_AVG,
    glucose_std: values.GLUCOSE_STD,
    meal_score_avg: values.MEAL_SCORE_AVG,
    spike_count: values.SPIKE_COUNT,
    spike_duration: inMs(values.SPIKE_DURATION),
    stability_score: values.STABILITY_SCORE_AVG,
    waking_glucose: values.WAKING_GLUCOSE_AVG,
  };
  // A measured 0 is kept; only null and undefined become null.
  return Object.entries(byType).map(([type, value]) => ({ type, value: value ?? null, comparisons: [] }));
}

/** The first day of which anything can be known. */
function firstDay({ history, now }: Asker): string {
  // Takes the first entry of days() and of activeLogs() as the oldest, so both must be in the
  // order of time. Today fills in for whichever is empty. The two day strings are sorted as text,
  // so 2024-03-02 comes before 2024-03-05.
  const { days, activeLogs, zone } = history();
  const firstLog = activeLogs()[0];
  const today = dayOf(now(), zone);
  return (
    [days()[0]?.date ?? today, firstLog ? dayOf(firstLog.timestamp, zone) : today].toSorted()[0] ?? today
  );
}

export const trends: Resolvers = {
  Query: {
    getDayAggregateMetrics: (_, { date }, asker) => openDays(asker)(date, date).flatMap(aggregateMetrics),

    getMetricSummaries(_, { input: { metrics, startDate, endDate, aggregationDays } }, asker) {
      const days = openDays(asker);
      // avgValue is taken from the days of the whole range and not from the periods in data, so
      // aggregationDays has no influence on it.
      return metrics.map((metric) => ({
        metric,
        unit: UNITS[metric] ?? '',
        avgValue: averageOf(metric, valuesOf(metric, days(startDate, endDate))),
        data: periodOf(metric, days, { startDate, endDate }, aggregationDays),
      }));
    },

    getMetricHistory(_, { input }, asker) {
      const { aggregationDays, latestDate, limit, metric, offset, timePeriodDays } = input;
      const days = openDays(asker);
      const begin = firstDay(asker);
      const data = [];
      // Pages count periods backwards from latestDate, index 0 being the latest. With a limit of
      // 4, offset 1 covers the indexes 4 to 7.
      for (let index = offset * limit; index < (offset + 1) * limit; index++) {
        const endDate = addDays(latestDate, -index * timePeriodDays);
        // Both ends belong to the period, hence the 1: seven days that end on 14 March begin on 8
        // March, and the next index ends on 7 March.
        const startDate = addDays(endDate, 1 - timePeriodDays);
        const period = periodOf(metric, days, { startDate, endDate }, aggregationDays);
        const before = addDays(startDate, -1);
        // Searches the whole past before the period and not just the day before it, so a gap in
        // the data does not hide an older value.
        const earlier = days(begin, before).findLast(({ values }) => typeof values[metric] === 'number');
        const hasData = period.values.some(({ value }) => value !== null);
        // An empty period still gets its place while something older has a value. Once neither is
        // there, the page ends early.
        if (!hasData && !earlier) break;
        const on = (date: string) =>
          periodOf(metric, days, { startDate: date, endDate: date }, 1).values[0] ?? null;
        // previousValue is the last day with a number, however far back. nextValue is simply the
        // day after the period, null if that day has no value, and null for the latest period.
        data.push({
          ...period,
          previousValue: earlier ? on(earlier.date) : null,
          nextValue: index > 0 ? on(addDays(endDate, 1)) : null,
        });
      }
      return { metric, unit: UNITS[metric] ?? '', data };
    },

    getDailyMetricHistory(_, { input: { metric, limit, offset } }, asker) {
      // Goes through the days up to today before cutting out the page, because offset and limit
      // count only days that have a number, newest first.
      const values = openDays(asker)(firstDay(asker), dayOf(asker.now(), asker.history().zone))
        .flatMap(({ date, values: { [metric]: value } }) =>
          typeof value === 'number' ? [{ clientDate: date, value }] : [],
        )
        .toReversed();
      return { metric, unit: UNITS[metric] ?? '', data: values.slice(offset, offset + limit) };
    },
  },
};
