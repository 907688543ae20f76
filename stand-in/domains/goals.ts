/*
 * Collects the measurements that count for a goal, for the goal now running and for one that is
 * over. Both queries take the goal from the member's list of programs and hand its type and a last
 * day to measurementsUntil. That builds all six series for the days before that day and then keeps
 * those that TYPES lists for the goal.
 */
import type { Asker } from '../backend';
import { addDays, dayOf, daysBetween } from '../sample/calendar';
import { dayStats } from '../sample/dayStats';
import { labResults, labVisits } from '../sample/labVisits';
import { describeProgram, programsOf } from '../sample/programs';
import type { GoalMeasurement, GoalMeasurementGroup, GoalType, Resolvers } from '../types';

/**
 * Days that an answer reaches back from its last day.
 */
const DAYS_OF_AN_ANSWER = 120;

const WEIGHT = ['weight', 'weight_weekly_avg'];
/** What counts for each goal. */
const TYPES: Record<GoalType, string[]> = {
  WEIGHT_MANAGEMENT: WEIGHT,
  GLP1_PROGRAM: WEIGHT,
  IMPROVE_BIOMARKER_GLUCOSE: ['fasting_glucose', 'waking_glucose', 'waking_glucose_weekly_avg'],
  IMPROVE_BIOMARKER_APOB: ['apo_b'],
};

/** One value for each week, on its Sunday. */
function weeklyAverages(measurements: GoalMeasurement[]): GoalMeasurement[] {
  const weeks = new Map<string, GoalMeasurement[]>();
  for (const measurement of measurements) {
    // A date without a time is read as UTC, so the weekday must be asked in UTC too. 2026-05-20 is
    // a Wednesday, day 3, and goes to 2026-05-17.
    const sunday = addDays(measurement.date, -new Date(measurement.date).getUTCDay());
    weeks.set(sunday, [...(weeks.get(sunday) ?? []), measurement]);
  }
  // A week exists just because a value was put in it, so the division is never by zero. Weeks keep
  // the order in which their first values came.
  return [...weeks].map(([date, values]) => ({
    date,
    value: values.reduce((sum, { value }) => sum + value, 0) / values.length,
  }));
}

/** What the member measured for a goal up to the day, at home and in the lab. */
function measurementsUntil(
  { history: read, member, world }: Asker,
  toDate: string,
  goal?: GoalType,
): GoalMeasurementGroup[] {
  const history = read();
  const dates = daysBetween(addDays(toDate, -DAYS_OF_AN_ANSWER), toDate);
  const known = new Set(dates);
  const weight = [...history.weights()]
    .filter(([date]) => known.has(date))
    .map(([date, value]) => ({ date, value }));
  // A day without a waking value is dropped, so that it can't pull the weekly average down.
  const waking = dayStats(history, dates).flatMap(({ clientDate: date, wakingGlucoseAvg: value }) =>
    value ? [{ date, value }] : [],
  );
  const tests = labResults(labVisits(member, world.written.begun));
  const tested = (biomarker: string) =>
    tests
      .filter(({ type }) => type === biomarker)
      .map(({ timestamp, value }) => ({ date: dayOf(Date.parse(timestamp), history.zone), value }))
      .filter(({ date }) => known.has(date));
  // The weekly series come from values already cut to the dates. The first week can therefore be a
  // partial one, with a Sunday before the first date.
  const groups = [
    { type: 'weight', measurements: weight },
    { type: 'weight_weekly_avg', measurements: weeklyAverages(weight) },
    { type: 'waking_glucose', measurements: waking },
    { type: 'waking_glucose_weekly_avg', measurements: weeklyAverages(waking) },
    { type: 'fasting_glucose', measurements: tested('fasting_glucose') },
    { type: 'apo_b', measurements: tested('apo_b') },
  ];
  // Without a goal nothing passes and the answer is empty. A series that fits the goal stays, even
  // with no measurements.
  return groups.filter(({ type }) => goal && TYPES[goal].includes(type));
}

export const goals: Resolvers = {
  Query: {
    getMeasurementsForActiveGoal(_, { input: { toDate } }, asker) {
      // The last program counts as the active one.
      const program = programsOf(asker.member, asker.world).at(-1);
      const goal = program && describeProgram(program).goal;
      return measurementsUntil(asker, toDate ?? dayOf(asker.now(), asker.history().zone), goal?.type);
    },
    getMeasurementsForCompletedGoal(_, { input: { goalId } }, asker) {
      const { member, world } = asker;
      const programs = programsOf(member, world);
      const known = programs.map((program) => describeProgram(program).goal);
      const index = known.findIndex((goal) => goal?.id === goalId);
      // A goal is over when another program follows, and is measured up to the day that one
      // starts. The last program has no next, so it gives an empty list. An unknown id gives index
      // -1, which would make the first program the next one; hence the test for index < 0.
      const next = programs[index + 1];
      return index < 0 || !next ? [] : measurementsUntil(asker, next.startDate, known[index]?.type);
    },
  },
};
