/*
 * Answers for single nights and for the order in which a member ranks sleep sources. Both night
 * queries look up their log through findNight and work from its times, one towards glucose
 * averages and the other towards stages. The ranking is kept in the member's diary, written by the
 * mutation and read by the query.
 */
import { between } from '../sample/between';
import { MINUTE_MS } from '../sample/calendar';
import type { History } from '../sample/history';
import { sleepStages } from '../sample/sleepStages';
import type { Resolvers } from '../types';

/** What records the sample members' nights. */
const SOURCES = [
  { bundleId: 'com.ouraring.oura', displayName: 'Oura' },
  { bundleId: 'com.fitbit.FitbitMobile', displayName: 'Fitbit' },
  { bundleId: 'com.google.android.apps.fitness', displayName: 'Google Fit' },
];

/**
 * Checks the type too, so the id of another kind of log finds nothing.
 */
const findNight = (history: History, id: string) =>
  history.activeLogs().find(({ pubId, type }) => pubId === id && type === 'SLEEP');

export const sleep: Resolvers = {
  Mutation: {
    setUserSleepSourcePreferences(_, { input: { bundleIds } }, { member, world }) {
      world.change(() => (world.diary(member.id).sleepSources = bundleIds));
      return true;
    },
  },
  Query: {
    getUserSleepSourcePriorities(_, __, { member, world }) {
      const order = world.diary(member.id).sleepSources;
      // Keeps the stored order, not that of SOURCES. An id unknown to SOURCES becomes an empty
      // array, which flatMap drops.
      return order.flatMap((id) => SOURCES.find(({ bundleId }) => bundleId === id) ?? []);
    },
    getSleepLog(_, { id }, { history }) {
      const night = findNight(history(), id);
      if (!night) return null;
      const { timestamp, endTimestamp } = night;
      // A night without an end is taken to end where it starts: its own average then covers an
      // empty stretch and is null, while the waking one still spans 15 minutes on either side.
      const end = endTimestamp ?? timestamp;
      const average = (from: number, to: number) => {
        const readings = between(history().glucose(), from, to);
        // An empty stretch would divide 0 by 0, so it gives null instead of NaN.
        return readings.length ? readings.reduce((sum, { value }) => sum + value, 0) / readings.length : null;
      };
      const glucoseWaking = average(end - 15 * MINUTE_MS, end + 15 * MINUTE_MS);
      return { stats: { glucoseAvg: average(timestamp, end), glucoseWaking } };
    },
    getSleepLogStages(_, { id }, { history }) {
      const { fellAsleepAt, wokeUpAt } = findNight(history(), id)?.payload?.sleepMetadata ?? {};
      return fellAsleepAt && wokeUpAt ? sleepStages(fellAsleepAt, wokeUpAt) : [];
    },
  },
};
