import { changedOrWithin, daysUntil } from '../ranges';
import type { Resolvers } from '../types';

export const zones: Resolvers = {
  Query: {
    paginatedZonesInRange(_, { input }, { history }) {
      const { zone, zones } = history();
      const isWithin = daysUntil(input, zone);
      return { zones: changedOrWithin(zones(), input, zone, ({ range }) => isWithin(range[0])) };
    },
  },
  Mutation: {
    updateZoneEndTime(_, { input: { zoneId, endTime } }, { member, world, now, history }) {
      const find = () =>
        history()
          .zones()
          .find(({ pubId }) => pubId === zoneId);
      const zone = find();
      if (!zone) throw new Error(`No zone ${zoneId}`);
      world.change(() => {
        const { zoneEnds, changes } = world.diary(member.id);
        zoneEnds[zoneId] = endTime;
        changes.push({ time: zone.range[0], at: now() });
      });
      return find() ?? zone;
    },
  },
};
