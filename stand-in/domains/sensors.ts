import type { Resolvers } from '../types';

export const sensors: Resolvers = {
  Query: {
    sensorStatus(_, _input, { member, now, history }) {
      if (!member.daysWithSensor) return null;
      const mostRecentValue = history().glucose().at(-1)?.time;
      const times = {
        lastKnownData: mostRecentValue,
        lastScrapeAttempt: now(),
        nextScheduledScrape: now() + 300_000,
      };
      return { active: true, isConnected: true, vendor: 'dexcom', mostRecentValue, ...times };
    },
  },
};
