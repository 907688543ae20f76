import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { displayableFullDate } from '@/lib/dateHelper/dateTexts';

const capitalise = (text: string) => text.charAt(0) + text.slice(1).toLowerCase();

/** "Active · since Dec 14" */
export const describeRecommendationState = ({ startDate, status }: UserRecommendation): string =>
  `${capitalise(status)} · since ${displayableFullDate(Date.parse(startDate))}`;
