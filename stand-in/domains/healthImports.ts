import type { Resolvers } from '../types';

/** What the app measured or the member entered of a whole day. */
export const healthImports: Resolvers = {
  Mutation: {
    importDailyMetrics(_, { input: { type, dataPoints } }, { member, world }) {
      if (type === 'WEIGHT')
        world.change(() => {
          const { weights } = world.diary(member.id);
          for (const { clientDate, value } of dataPoints) weights[clientDate] = value;
        });
      return dataPoints.length;
    },
  },
};
