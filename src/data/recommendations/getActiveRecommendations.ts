import { UserRecommendationStatus } from '@/data/gql/enums';

import type { UserRecommendation } from './getRecommendationsQuery';

const LAST = 999;
const priorityOf = ({ metadata }: UserRecommendation) => metadata?.priority ?? LAST;

/** The open ones: the most important first, and the newest among equals. */
export const getActiveRecommendations = (recommendations: readonly UserRecommendation[]) =>
  recommendations
    .filter(({ status }) => status === UserRecommendationStatus.Active)
    .sort(
      (one, other) =>
        priorityOf(one) - priorityOf(other) || Date.parse(other.startDate) - Date.parse(one.startDate),
    );
