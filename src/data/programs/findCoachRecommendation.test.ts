import { RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

import { findCoachRecommendation } from './findCoachRecommendation';

const recommend = (id: string, type: RecommendationType, metadata: object = {}) =>
  ({ id, type, metadata, status: UserRecommendationStatus.Active }) as UserRecommendation;
const FIBER = { metricType: 'total_fiber', recommendedTargetValue: 30, priority: 1 };
const PROGRAM = recommend('program', RecommendationType.NewProgram);

test.each([
  ['one that is met', recommend('habit', RecommendationType.AdjustHabit, FIBER), 30, 5, 'program'],
  ['one with another target', recommend('habit', RecommendationType.AdjustHabit, FIBER), 25, 5, 'habit'],
  [
    'an exchange that has been made',
    recommend('habit', RecommendationType.NewHabit, { ...FIBER, metricTypeToReplace: 'step_count' }),
    30,
    2,
    'program',
  ],
  [
    'an exchange for a habit without a ring',
    recommend('habit', RecommendationType.NewHabit, { ...FIBER, metricTypeToReplace: 'step_count' }),
    30,
    5,
    'habit',
  ],
])('%s', (_, recommendation, targetValue, priority, expected) => {
  const habits = [{ metricType: 'total_fiber' as const, targetValue, priority }];
  expect(findCoachRecommendation([PROGRAM, recommendation], habits)?.id).toBe(expected);
});
