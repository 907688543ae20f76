/*
 * Lists zones by date, compares stretches of glucose and lets a member move the end of a zone. The
 * mutation writes the new end to the member's diary and then asks history() again for the zone
 * that it returns.
 */
import { changedOrWithin, daysUntil } from '../ranges';
import { between } from '../sample/between';
import type { Resolvers } from '../types';

export const zones: Resolvers = {
  Query: {
    paginatedZonesInRange(_, { input }, { history }) {
      const { zone, zones } = history();
      const isWithin = daysUntil(input, zone);
      // A zone belongs to the day on which it starts, so one that runs past midnight is not listed
      // for the second day unless the lookup goes forwards.
      return { zones: changedOrWithin(zones(), input, zone, ({ range }) => isWithin(range[0])) };
    },
    /** The relative form of a response begins at 0. */
    compareZones(_, { input: { ranges } }, { history }) {
      const values = ranges.map((range) =>
        between(history().glucose(), ...range).map((point) => ({ ...point, type: 'GLUCOSE' as const })),
      );
      // Readings of 95, 110 and 90 become 0, 15 and -5. An empty range stays empty.
      const relativeValues = values.map((series) =>
        series.map((point) => ({ ...point, value: point.value - (series[0]?.value ?? 0) })),
      );
      return { values, relativeValues };
    },
  },
  Mutation: {
    updateZoneEndTime(_, { input: { zoneId, endTime } }, { member, world, now, history }) {
      // A function because it runs twice, before the change and after it.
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
