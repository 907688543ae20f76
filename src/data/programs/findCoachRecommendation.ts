import { RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import { type HabitTarget, hasRing } from '@/data/habit-targets/habitMetrics';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

/** What a coach can recommend about the program, the weightiest first. */
const COACH_TYPES: readonly RecommendationType[] = [
  RecommendationType.NewProgram,
  RecommendationType.NewHabit,
  RecommendationType.AdjustHabit,
];
const LAST = 999;

const rank = ({ metadata, type }: UserRecommendation) => [
  metadata?.priority ?? LAST,
  COACH_TYPES.indexOf(type),
];

export const isFromCoach = ({ status, type }: UserRecommendation): boolean =>
  status === UserRecommendationStatus.Active && COACH_TYPES.includes(type);

/** The member has the habit with that target. One that was to take another's place has a ring, too. */
function isMet({ metadata }: UserRecommendation, habits: readonly HabitTarget[]): boolean {
  const { metricType, metricTypeToReplace, recommendedTargetValue } = metadata ?? {};
  return habits.some(
    (habit) =>
      habit.metricType === metricType &&
      habit.targetValue === recommendedTargetValue &&
      (!metricTypeToReplace || hasRing(habit.priority)),
  );
}

/** The one recommendation that My Program shows: the weightiest of those that are not met yet. */
export const findCoachRecommendation = (
  recommendations: readonly UserRecommendation[],
  habits: readonly HabitTarget[],
): UserRecommendation | undefined =>
  recommendations
    .filter((recommendation) => isFromCoach(recommendation) && !isMet(recommendation, habits))
    .toSorted((one, other) => {
      const [priority = 0, kind = 0] = rank(one);
      const [otherPriority = 0, otherKind = 0] = rank(other);
      return priority - otherPriority || kind - otherKind;
    })[0];
