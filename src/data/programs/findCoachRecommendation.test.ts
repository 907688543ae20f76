/*
 * Checks which recommendation is shown when some are met already. The first two tables pair a
 * habit recommendation with a program one that ranks behind it: 'habit' means that the habit is
 * still open, 'program' that it counts as met and was filtered out. The last table looks at
 * program recommendations alone.
 */
import { ProgramType, RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

import { findCoachRecommendation } from './findCoachRecommendation';

/**
 * The status is active, because `isFromCoach` drops any other before the rest is compared.
 */
const recommend = (id: string, type: RecommendationType, metadata: object = {}) =>
  ({ id, type, metadata, status: UserRecommendationStatus.Active }) as UserRecommendation;
const FIBER = { metricType: 'total_fiber', recommendedTargetValue: 30, priority: 1 };
/**
 * Without a priority it ranks as 999, behind the habit's 1. The first two tables pass no followed
 * program, so this one stays open there.
 */
const PROGRAM = recommend('program', RecommendationType.NewProgram, {
  programName: 'IMPROVE_BIOMARKER_APOB',
});

// The recommended target is 30. Coming from 25, a target of 35 lies beyond it and is met; coming
// from 40, 25 is met but 35 is still on the way. Without an old target the direction is unknown,
// so only 30 itself counts. For an exchange the new habit must also have a ring, which priority 2
// has and priority 5 has not.
test.each([
  ['one that is met', recommend('habit', RecommendationType.AdjustHabit, FIBER), 30, 5, 'program'],
  ['one with another target', recommend('habit', RecommendationType.AdjustHabit, FIBER), 25, 5, 'habit'],
  [
    'a higher one, of which nobody knows from where',
    recommend('habit', RecommendationType.AdjustHabit, FIBER),
    35,
    5,
    'habit',
  ],
  [
    'one that was passed',
    recommend('habit', RecommendationType.AdjustHabit, { ...FIBER, currentTargetValue: 25 }),
    35,
    5,
    'program',
  ],
  [
    'one that was passed downwards',
    recommend('habit', RecommendationType.AdjustHabit, { ...FIBER, currentTargetValue: 40 }),
    25,
    5,
    'program',
  ],
  [
    'one on the way back',
    recommend('habit', RecommendationType.AdjustHabit, { ...FIBER, currentTargetValue: 40 }),
    35,
    5,
    'habit',
  ],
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
  expect(findCoachRecommendation([PROGRAM, recommendation], { habits })?.id).toBe(expected);
});

// For a new habit there is no old target to give a direction, so the metric decides what is
// better: less saturated fat, more fiber. For calories neither side is better, and only the exact
// value counts as met.
test.each([
  ['total_saturated_fat', 15, 18, 'program'],
  ['total_saturated_fat', 20, 18, 'habit'],
  ['total_fiber', 35, 30, 'program'],
  ['total_fiber', 25, 30, 'habit'],
  ['total_calories', 1500, 1800, 'habit'],
  ['total_calories', 2000, 1800, 'habit'],
  ['total_calories', 1800, 1800, 'program'],
] as const)(
  'a new habit: %s at %d, where %d are recommended',
  (metricType, targetValue, recommended, expected) => {
    const recommendation = recommend('habit', RecommendationType.NewHabit, {
      metricType,
      recommendedTargetValue: recommended,
      priority: 1,
    });
    const habits = [{ metricType, targetValue, priority: 5 }];
    expect(findCoachRecommendation([PROGRAM, recommendation], { habits })?.id).toBe(expected);
  },
);

// A recommendation without a program name would map to `ExploreMetabolism`. The last row follows
// that very program and still expects it to be open, so a missing name must not pass as a match.
test.each([
  ['the one that is followed', { programName: 'IMPROVE_BIOMARKER_APOB' }, ProgramType.HeartHealth, undefined],
  ['another one', { programName: 'IMPROVE_BIOMARKER_APOB' }, ProgramType.GlucoseHealth, 'program'],
  ['one without a name', {}, ProgramType.ExploreMetabolism, 'program'],
])('a program: %s', (_, metadata, programType, expected) => {
  const recommendation = recommend('program', RecommendationType.NewProgram, metadata);
  expect(findCoachRecommendation([recommendation], { habits: [], programType })?.id).toBe(expected);
});
