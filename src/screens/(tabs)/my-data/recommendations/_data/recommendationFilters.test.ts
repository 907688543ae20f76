/*
 * Checks the order, the counted labels and the wording for an empty list against one shared set of
 * six recommendations. That set is sorted neither by date nor by priority, so handing the input
 * straight through would fail the order test.
 */
import { RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

import { describeEmptyList, getFilterOptions, getVisibleRecommendations } from './recommendationFilters';

const { Active, Completed, Dismissed, Expired } = UserRecommendationStatus;

/**
 * What the cases vary is id, status, start day in January 2026 and priority; a null priority means
 * unranked.
 */
const recommend = (
  id: string,
  status: UserRecommendationStatus,
  day: number,
  priority: number | null = null,
): UserRecommendation => ({
  id,
  recommendationId: id,
  type: RecommendationType.LearnMore,
  title: '',
  description: '',
  status,
  source: null,
  startDate: new Date(2026, 0, day).toISOString(),
  endDate: null,
  updatedAt: 0,
  metadata: {
    priority,
    currentTargetValue: null,
    recommendedTargetValue: null,
    reason: null,
    metricType: null,
    metricTypeToReplace: null,
    programName: null,
    programType: null,
    articleUrl: null,
    panelTypeName: null,
    createdBy: null,
    habits: null,
  },
});
const ALL = [
  recommend('unranked', Active, 9),
  recommend('second', Active, 8, 2),
  recommend('done', Completed, 7),
  recommend('first', Active, 1, 1),
  recommend('expired', Expired, 2),
  recommend('dismissed', Dismissed, 3),
];

test('open recommendations stand by priority, all others by date', () => {
  const idsOf = (filter: Parameters<typeof getVisibleRecommendations>[1]) =>
    getVisibleRecommendations(ALL, filter).map(({ id }) => id);
  expect(idsOf('active')).toEqual(['first', 'second', 'unranked']);
  expect(idsOf('closed')).toEqual(['dismissed', 'expired']);
  // By date the order is unranked (9), second (8), done (7), dismissed (3), expired (2), first
  // (1). The three places held by open ones are then refilled as first, second, unranked.
  expect(idsOf('all')).toEqual(['first', 'second', 'done', 'dismissed', 'expired', 'unranked']);
});

test('each filter tells how much it would show', () => {
  expect(getFilterOptions(ALL).map(({ label }) => label)).toEqual([
    'All (6)',
    'Active (3)',
    'Completed (1)',
    'Closed (2)',
  ]);
  expect(describeEmptyList(ALL, 'closed')).toBe('No closed recommendations at this time');
  // With nothing at all to filter, the filter's word is left out.
  expect(describeEmptyList([], 'closed')).toBe('No recommendations available at this time');
});
