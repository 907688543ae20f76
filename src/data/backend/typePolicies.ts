import type { FieldMergeFunction, Reference, TypePolicies } from '@apollo/client/core';

type Day = Reference | { clientDate: string };

/** A day that is cached already keeps its place and takes the new fields; the others follow in the order they came. */
const mergeByClientDate: FieldMergeFunction<readonly Day[]> = (
  existing = [],
  incoming,
  { readField, mergeObjects },
) => {
  const days = [...existing];
  const places = new Map(days.map((day, place) => [readField('clientDate', day), place]));
  for (const day of incoming) {
    const date = readField('clientDate', day);
    const place = places.get(date) ?? days.length;
    const known = days[place];
    days[place] = known ? mergeObjects(known, day) : day;
    places.set(date, place);
  }
  return days;
};

const REPLACE = { merge: false };
const MERGE_OBJECTS = { merge: true };
const MERGE_BY_CLIENT_DATE = { merge: mergeByClientDate };

/** What makes the identity of an object in the cache, and how a later answer combines with an earlier one. */
export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      getDayStats: REPLACE,
      getGlucoseSeriesByDays: REPLACE,
      getZonesByDays: MERGE_BY_CLIENT_DATE,
      getUserFeedByDays: MERGE_BY_CLIENT_DATE,
      getGlucoseAnomaliesByDays: MERGE_BY_CLIENT_DATE,
      findZones: REPLACE,
      getCurrentChallenges: REPLACE,
      // Some questions about the member leave out the id. Their answers would push one another out.
      me: MERGE_OBJECTS,
      // The cache would replace these too, but warn developers whenever one gets shorter.
      getInsightsByDays: REPLACE,
      getMetricSummaries: REPLACE,
      getSleepLogStages: REPLACE,
      phlebotomyVisitHistory: REPLACE,
      userLibraryContentInteractions: REPLACE,
    },
  },
  DayStat: { keyFields: ['clientDate'] },
  ZonesByDays: { keyFields: ['clientDate'], fields: { zones: REPLACE } },
  GlucoseAnomaliesByDay: { keyFields: ['clientDate'], fields: { values: REPLACE } },
  SleepByDay: { keyFields: ['clientDate'], fields: { values: REPLACE } },
  FeedByDays: { keyFields: ['clientDate'], fields: { feed: REPLACE } },
  GlucoseSeriesByDay: { keyFields: ['clientDate'], fields: { values: REPLACE } },
  HeartRateSeriesByDay: { keyFields: ['clientDate'], fields: { values: REPLACE } },
  UserFeed: { keyFields: ['id'] },
  MetabolicFitnessScore: { keyFields: false },
  HealthMetric: { keyFields: false },
  GlucoseMetrics: {
    fields: {
      zones: REPLACE,
      values: REPLACE,
      glucoseAnomalies: REPLACE,
      entries: REPLACE,
      stats: REPLACE,
      prevStats: REPLACE,
    },
  },
  HeartRateMetrics: { fields: { values: REPLACE } },
  Zone: { fields: { entries: REPLACE, stats: MERGE_OBJECTS } },
  HealthLog: { fields: { payload: REPLACE } },
  CurrentChallenge: { fields: { zones: REPLACE } },
  SocialGroup: { fields: { stats: REPLACE } },
  SocialGroupParticipant: { fields: { stats: REPLACE } },
  MetabolicReportResult: { fields: { data: REPLACE } },
};
