/*
 * Serves insights, feed templates and the cards of each day, and notes what the member opens. A
 * request for an insight starts no work: it stores the moment at which the job will be done, and
 * the queries compare that moment with the clock. The times of opening are stored by id in one
 * map, which the insights and the daily cards both read.
 */
import type { Asker } from '../backend';
import { changedOrWithin, daysUntil } from '../ranges';
import { daysBetween } from '../sample/calendar';
import { feedOf, feedTemplates } from '../sample/feed';
import { writeInsights, writeMealInsight } from '../sample/writeInsights';
import type { Resolvers } from '../types';

/**
 * How long a job seems to run.
 */
const JOB_MS = 3000;

/** Those that come by themselves, and those that the app has asked for. */
function allInsights({ history, member, now, world }: Asker) {
  const { askedInsights, openedInsights } = world.diary(member.id);
  const written = writeInsights(history(), now());
  const known = new Set(written.map(({ logId }) => logId));
  // Adds a meal insight for a log that has none yet and whose job is done. A log that was not
  // asked about gets Infinity and so is never due.
  const asked = history()
    .activeLogs()
    .filter(({ pubId }) => !known.has(pubId) && (askedInsights[pubId] ?? Infinity) <= now())
    .map((log) => writeMealInsight(log, history().zone, askedInsights[log.pubId] ?? 0));
  return [...written, ...asked].map((insight) => {
    const openedAt = openedInsights[insight.id];
    if (!openedAt) return insight;
    const interactions = [{ type: 'OPEN_INSIGHT', count: 1 }];
    // Opening changes the insight, so updatedAt moves up to that moment unless it is later
    // already. Written at 1000 and opened at 5000, it says 5000.
    return { ...insight, interactions, updatedAt: Math.max(insight.updatedAt, openedAt) };
  });
}

export const insights: Resolvers = {
  Query: {
    getStatusOfInsightsGenerationJob(_, { jobId }, { member, now, world }) {
      const doneAt = world.diary(member.id).askedInsights[jobId];
      // Asked at 10,000, a job is done at 13,000: at 12,000 it is PROCESSING, from 13,000 on
      // SUCCESSFUL. An unknown job gives null.
      return doneAt ? { jobId, status: doneAt <= now() ? 'SUCCESSFUL' : 'PROCESSING' } : null;
    },
    paginatedInsightsInRange(_, { input }, asker) {
      const { history } = asker;
      const { fromDate, toDate } = input;
      // Both ends belong to the range.
      const isWithin = ({ clientDate }: { clientDate: string }) =>
        fromDate <= clientDate && clientDate <= toDate;
      return {
        insights: changedOrWithin(allInsights(asker), input, history().zone, isWithin),
      };
    },
    paginatedUserFeedTemplateInRange(_, { input }, { member, world, history }) {
      const templates = member.daysWithSensor ? feedTemplates(world.written.begun) : [];
      // Templates are placed by the time of their update, while insights are placed by their
      // clientDate.
      const isWithin = daysUntil(input, history().zone);
      return {
        userFeedTemplates: changedOrWithin(templates, input, history().zone, ({ updatedAt }) =>
          isWithin(updatedAt),
        ),
      };
    },
    getInsightsByDays: (_, { input: { startDate, endDate } }, { history, member, now, world }) =>
      daysBetween(startDate, endDate).map((clientDate) => ({
        clientDate,
        feed: feedOf(history().days(), clientDate, now(), member.takesGLP1).map((card) => ({
          ...card,
          firstClickedAt: world.diary(member.id).openedInsights[card.id],
        })),
      })),
    getUserFeedTemplateByIdentifier(_, { identifier }, { world }) {
      const template = feedTemplates(world.written.begun).find((known) => known.identifier === identifier);
      return template ? { identifier, content: template.contentTemplate } : null;
    },
  },
  Mutation: {
    generateContextBasedInsight(_, { logId, zoneId, date }, { member, now, world }) {
      const jobId = logId ?? zoneId ?? date ?? '';
      // Asking again starts the wait anew, and the insight from the earlier request is gone until
      // it is over.
      world.change(() => (world.diary(member.id).askedInsights[jobId] = now() + JOB_MS));
      return jobId;
    },
    markModalOpened(_, { feedId }, { member, now, world }) {
      // The first opening stays. Later ones change neither firstClickedAt nor the updatedAt of an
      // insight.
      world.change(() => (world.diary(member.id).openedInsights[feedId] ??= now()));
      return true;
    },
    // Accepted, but nothing is stored.
    markStoryCompleted: () => true,
    dismissInsightModal: () => true,
    captureInsightInteraction(_, { insightId }, { member, now, world }) {
      world.change(() => (world.diary(member.id).openedInsights[insightId] ??= now()));
      return true;
    },
  },
};
