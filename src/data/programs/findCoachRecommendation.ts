import { RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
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

/** The one recommendation that My Program shows. */
export const findCoachRecommendation = (
  recommendations: readonly UserRecommendation[],
): UserRecommendation | undefined =>
  recommendations
    .filter(({ status, type }) => status === UserRecommendationStatus.Active && COACH_TYPES.includes(type))
    .toSorted((one, other) => {
      const [priority = 0, kind = 0] = rank(one);
      const [otherPriority = 0, otherKind = 0] = rank(other);
      return priority - otherPriority || kind - otherKind;
    })[0];
