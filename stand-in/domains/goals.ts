import { addDays, dayOf, daysBetween } from '../sample/calendar';
import { dayStats } from '../sample/dayStats';
import type { History } from '../sample/history';
import { describeProgram, programsOf } from '../sample/programs';
import type { GoalMeasurement, GoalMeasurementGroup, Resolvers } from '../types';

const DAYS_OF_AN_ANSWER = 120;

/** One value for each week, on its Sunday. */
function weeklyAverages(measurements: GoalMeasurement[]): GoalMeasurement[] {
  const weeks = new Map<string, GoalMeasurement[]>();
  for (const measurement of measurements) {
    const sunday = addDays(measurement.date, -new Date(measurement.date).getUTCDay());
    weeks.set(sunday, [...(weeks.get(sunday) ?? []), measurement]);
  }
  return [...weeks].map(([date, values]) => ({
    date,
    value: values.reduce((sum, { value }) => sum + value, 0) / values.length,
  }));
}

/** What the member measured up to the day. Blood is tested every two months. */
function measurementsUntil(history: History, toDate: string): GoalMeasurementGroup[] {
  const dates = daysBetween(addDays(toDate, -DAYS_OF_AN_ANSWER), toDate);
  const known = new Set(dates);
  const weight = [...history.weights()]
    .filter(([date]) => known.has(date))
    .map(([date, value]) => ({ date, value }));
  const waking = dayStats(history, dates).flatMap(({ clientDate: date, wakingGlucoseAvg: value }) =>
    value ? [{ date, value }] : [],
  );
  const tests = history.days().filter(({ date, age }) => known.has(date) && age % 60 === 14);
  return [
    { type: 'weight', measurements: weight },
    { type: 'weight_weekly_avg', measurements: weeklyAverages(weight) },
    { type: 'waking_glucose', measurements: waking },
    { type: 'waking_glucose_weekly_avg', measurements: weeklyAverages(waking) },
    { type: 'fasting_glucose', measurements: tests.map(({ date, age }) => ({ date, value: 91 + age / 10 })) },
    { type: 'apo_b', measurements: tests.map(({ date, age }) => ({ date, value: 86 + age / 8 })) },
  ];
}

export const goals: Resolvers = {
  Query: {
    getMeasurementsForActiveGoal: (_, { input: { toDate } }, { history, now }) =>
      measurementsUntil(history(), toDate ?? dayOf(now(), history().zone)),
    getMeasurementsForCompletedGoal(_, { input: { goalId } }, { member, world, history }) {
      const programs = programsOf(member, world);
      const index = programs.findIndex((program) => describeProgram(program).goal?.id === goalId);
      const next = programs[index + 1];
      return index < 0 || !next ? [] : measurementsUntil(history(), next.startDate);
    },
  },
};
