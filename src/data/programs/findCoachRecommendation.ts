import { type ProgramType, RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import { type HabitTarget, hasRing } from '@/data/habit-targets/habitMetrics';
import { getOfferedTarget } from '@/data/recommendations/getOfferedTarget';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

import { graphQLGoalTypeToProgramType } from './programTypes';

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

/** What the member follows today. */
interface Followed {
  habits: readonly HabitTarget[];
  programType?: ProgramType;
}

/**
 * Whether the habit has the recommended target or a better one. For a target that was to be changed, better is what lies
 * beyond the recommended one, seen from the old one.
 */
function isReached(habit: HabitTarget, { type, metadata }: UserRecommendation): boolean {
  const { metricType, targetValue: target } = habit;
  const { currentTargetValue: before, recommendedTargetValue: recommended } = metadata ?? {};
  if (target === recommended) return true;
  if (!recommended) return false;
  if (type === RecommendationType.NewHabit)
    return target === getOfferedTarget([habit], metricType, recommended);
  if (!before) return false;
  return before < recommended ? target > recommended : before > recommended && target < recommended;
}

/**
 * The member follows the program, or has the habit with that target. One that was to take another's place has a ring,
 * too.
 */
function isMet(recommendation: UserRecommendation, { habits, programType }: Followed): boolean {
  const { metadata, type } = recommendation;
  if (type === RecommendationType.NewProgram) {
    const { programName, programType: recommended } = metadata ?? {};
    if (!recommended && !programName) return false;
    return programType === (recommended ?? graphQLGoalTypeToProgramType(programName));
  }
  return habits.some(
    (habit) =>
      habit.metricType === metadata?.metricType &&
      isReached(habit, recommendation) &&
      (!metadata.metricTypeToReplace || hasRing(habit.priority)),
  );
}

/** The one recommendation that My Program shows: the weightiest of those that are not met yet. */
export const findCoachRecommendation = (
  recommendations: readonly UserRecommendation[],
  followed: Followed,
): UserRecommendation | undefined =>
  recommendations
    .filter((recommendation) => isFromCoach(recommendation) && !isMet(recommendation, followed))
    .toSorted((one, other) => {
      const [priority = 0, kind = 0] = rank(one);
      const [otherPriority = 0, otherKind = 0] = rank(other);
      return priority - otherPriority || kind - otherKind;
    })[0];
