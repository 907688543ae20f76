/*
 * Answers queries about the glucose curve, its states, anomalies, exclusions and day statistics,
 * and records what the member sets aside. Queries start from history(), which hands out the zone
 * and the series as functions; metrics, states, anomalies and exclusions are then cut with the
 * test that wholeDays builds from the input and that zone. The mutations leave history alone and
 * write to the member's diary, inside world.change.
 */
import { wholeDays } from '../ranges';
import { between } from '../sample/between';
import { addDays, daysBetween, startOfDay } from '../sample/calendar';
import { dayStats } from '../sample/dayStats';
import type { Resolvers } from '../types';

/** Readings, what follows from them and the day's statistics. */
export const glucose: Resolvers = {
  Query: {
    paginatedHealthMetricsInRange(_, { input }, { history }) {
      const { zone, glucose, steps, heartRate } = history();
      const isWithin = wholeDays(input, zone);
      // The table holds functions, and just the one for the asked type is called. HEIGHT has no
      // series here, so it gives an empty list.
      const series = { GLUCOSE: glucose, STEPS: steps, HEART_RATE: heartRate, HEIGHT: () => [] }[
        input.type
      ]();
      const metrics = series.filter(({ time }) => isWithin(time));
      return { metrics: metrics.map((point) => ({ ...point, type: input.type, kind: 'timeseries' })) };
    },
    paginatedDayStatsInRange: (_, { input: { fromDate, toDate } }, { history }) => ({
      paginatedDayStatsInRange: dayStats(history(), daysBetween(fromDate, toDate)),
    }),
    paginatedGlucoseStatesInRange(_, { input }, { history }) {
      const { zone, states } = history();
      const isWithin = wholeDays(input, zone);
      // The start alone decides: a state that began before the range and reaches into it is left
      // out.
      return { glucoseStates: states().filter(({ startTime }) => isWithin(startTime)) };
    },
    paginatedAnomaliesInRange(_, { input }, { history }) {
      const { zone, anomalies } = history();
      const isWithin = wholeDays(input, zone);
      return { anomalies: anomalies().filter(({ startTime }) => isWithin(startTime)) };
    },
    paginatedGlucoseExclusionsInRange(_, { input }, { history }) {
      const { zone, exclusions } = history();
      const isWithin = wholeDays(input, zone);
      return { exclusions: exclusions().filter(({ startTime }) => isWithin(startTime)) };
    },
    getNumberOfDaysWithGlucoseDataForUser(_, { input: { startDate, endDate } }, { history }) {
      const { glucose, zone } = history();
      // The end is the start of the next day in the zone, not 24 hours on, so a day with a clock
      // change is covered whole.
      const hasReadings = (day: string) =>
        between(glucose(), startOfDay(day, zone), startOfDay(addDays(day, 1), zone)).length > 0;
      return daysBetween(startDate, endDate).filter(hasReadings).length;
    },
    glucoseMetrics: (_, { input: { range } }, { history }) => ({
      id: range.join(),
      values: between(history().glucose(), ...range).map((point) => ({ ...point, type: 'GLUCOSE' })),
    }),
  },
  Mutation: {
    excludeTimeseriesFromGlucoseStats(_, { input }, { member, world }) {
      const { exclusions } = world.diary(member.id);
      // Ids follow the length of the list: with two entries the next one is exclusion-3.
      world.change(() => exclusions.push({ id: `exclusion-${exclusions.length + 1}`, ...input }));
      return true;
    },
    deleteExcludedTimeseries(_, { input: { id } }, { member, world }) {
      // The entry stays in exclusions, so the numbering by length goes on. Its id joins the list
      // that dismissed anomalies use too.
      world.change(() => world.diary(member.id).dismissed.push(id));
      return true;
    },
    dismissGlucoseAnomaly(_, { anomalyId }, { member, world }) {
      world.change(() => world.diary(member.id).dismissed.push(anomalyId));
      return true;
    },
  },
};
