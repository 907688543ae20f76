import { useGetLatestLabResultsScore } from '@/data/health-score/useGetLabResultsScore';
import { useGetCategoriesWithBiomarkerKeysForUser } from '@/data/labs/useGetCategoriesWithBiomarkerKeysForUser';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { useRecommendations } from '@/data/recommendations/useRecommendations';

import type { SearchedData } from './useFilteredSections';
import type { MetricTrendsItem } from './useMetricsData';

/** What the search of My Data looks into beside the names on the screen. What is missing only narrows it. */
export function useSearchedData(allMetricData: readonly MetricTrendsItem[]): SearchedData {
  const { data: recommendations } = useRecommendations();
  const { data: labResults } = useLabsResultsForUser();
  const { data: categories } = useGetCategoriesWithBiomarkerKeysForUser();
  const { data: labResultsScore } = useGetLatestLabResultsScore();
  return { allMetricData, categories, labResults, labResultsScore, recommendations };
}
