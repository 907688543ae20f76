import { changedOrWithin, daysUntil } from '../ranges';
import { daysBetween } from '../sample/calendar';
import { feedOf, feedTemplates } from '../sample/feed';
import { writeInsights } from '../sample/writeInsights';
import type { Resolvers } from '../types';

export const insights: Resolvers = {
  Query: {
    paginatedInsightsInRange(_, { input }, { history, now }) {
      const { fromDate, toDate } = input;
      const isWithin = ({ clientDate }: { clientDate: string }) =>
        fromDate <= clientDate && clientDate <= toDate;
      return {
        insights: changedOrWithin(writeInsights(history(), now()), input, history().zone, isWithin),
      };
    },
    paginatedUserFeedTemplateInRange(_, { input }, { member, world, history }) {
      const templates = member.daysWithSensor ? feedTemplates(world.written.begun) : [];
      const isWithin = daysUntil(input, history().zone);
      return {
        userFeedTemplates: changedOrWithin(templates, input, history().zone, ({ updatedAt }) =>
          isWithin(updatedAt),
        ),
      };
    },
    getInsightsByDays: (_, { input: { startDate, endDate } }, { history, now }) =>
      daysBetween(startDate, endDate).map((clientDate) => ({
        clientDate,
        feed: feedOf(history().days(), clientDate, now()),
      })),
  },
};
