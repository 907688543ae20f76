/*
 * Sorts recommendations into the filters of the list screen and words the labels and the empty
 * state. The FILTERS table drives it all: the filter type, the counts, the selection and the
 * wording are read from it, so a new filter is one new row.
 */
import { UserRecommendationStatus } from '@/data/gql/enums';
import { getActiveRecommendations } from '@/data/recommendations/getActiveRecommendations';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';

const { Active, Completed, Dismissed, Expired } = UserRecommendationStatus;

const FILTERS = [
  { value: 'all', word: 'All', statuses: [Active, Completed, Dismissed, Expired] },
  { value: 'active', word: 'Active', statuses: [Active] },
  { value: 'completed', word: 'Completed', statuses: [Completed] },
  { value: 'closed', word: 'Closed', statuses: [Dismissed, Expired] },
] as const;

export type RecommendationFilter = (typeof FILTERS)[number]['value'];
type Recommendations = readonly UserRecommendation[];

const isOneOf = (statuses: readonly UserRecommendationStatus[]) => (recommendation: UserRecommendation) =>
  statuses.includes(recommendation.status);

/** "Active (2)" */
export const getFilterOptions = (recommendations: Recommendations) =>
  FILTERS.map(({ statuses, value, word }) => ({
    value,
    label: `${word} (${recommendations.filter(isOneOf(statuses)).length})`,
  }));

/** Newest first; but those that are open stand among themselves by their priority. */
export function getVisibleRecommendations(
  recommendations: Recommendations,
  filter: RecommendationFilter,
): UserRecommendation[] {
  const statuses = FILTERS.find(({ value }) => value === filter)?.statuses ?? [];
  // The filter step makes a new array, so sorting in place leaves the caller's list as it was.
  const newestFirst = recommendations
    .filter(isOneOf(statuses))
    .sort((one, other) => Date.parse(other.startDate) - Date.parse(one.startDate));
  const open = getActiveRecommendations(newestFirst);
  // Open ones trade places among themselves and the others keep theirs. Dates giving A, done, B
  // with B ranked first yield B, done, A. Each open slot takes the next from the ranked queue, or
  // keeps its own when the queue runs out.
  return newestFirst.map((recommendation) =>
    recommendation.status === Active ? (open.shift() ?? recommendation) : recommendation,
  );
}

export function describeEmptyList(recommendations: Recommendations, filter: RecommendationFilter): string {
  const word = FILTERS.find(({ value }) => value === filter)?.word.toLowerCase();
  return recommendations.length === 0
    ? 'No recommendations available at this time'
    : `No ${word} recommendations at this time`;
}
