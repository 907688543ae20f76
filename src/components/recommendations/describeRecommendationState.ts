import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { displayableFullDate } from '@/lib/dateHelper/dateTexts';
import { capitalise } from '@/lib/stringUtils';

/** "Active · since Dec 14" */
export const describeRecommendationState = ({ startDate, status }: UserRecommendation): string =>
  `${capitalise(status.toLowerCase())} · since ${displayableFullDate(Date.parse(startDate))}`;
