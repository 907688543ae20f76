import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { TrendsRoutes } from '@/navigation/core/routes';
import { MyNutritionBreakdown } from '@/screens/(tabs)/my-data/MyNutritionBreakdown';
import { TrendDetails } from '@/screens/(tabs)/my-data/TrendDetails';
import { TrendsAllData } from '@/screens/(tabs)/my-data/TrendsAllData';
import { TrendsHome } from '@/screens/(tabs)/my-data/TrendsHome';
import { ActivityCatalogue } from '@/screens/activity-catalogue/ActivityCatalogue';
import { BiomarkerDetail } from '@/screens/(tabs)/my-data/biomarker-detail/BiomarkerDetail';
import { BiomarkersList } from '@/screens/(tabs)/my-data/biomarkers/BiomarkersList';
import { HealthScoresDetail } from '@/screens/(tabs)/my-data/health-score/HealthScoresDetail';
import { LabResultsSummary } from '@/screens/(tabs)/my-data/lab-results/LabResultsSummary';
import { RecommendationsList } from '@/screens/(tabs)/my-data/recommendations/RecommendationsList';
import { RecentLogsScreen } from '@/screens/goal-recent-logs/RecentLogsScreen';
import { KitchenRecipeDetails } from '@/screens/library/KitchenRecipeDetails';
import { StoryShow } from '@/screens/library/StoryShow';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';

/** The screens of My Data. The tab shows once "TrendsHome" is among them. */
export const trendsRoutes: RouteList<TrendsRoutes> = [
  { name: 'TrendsHome', getComponent: () => TrendsHome, options: { headerShown: false } },
  { name: 'TrendDetails', getComponent: () => TrendDetails },
  { name: 'TrendsAllData', getComponent: () => TrendsAllData },
  { name: 'MyNutritionBreakdown', getComponent: () => MyNutritionBreakdown },
  {
    name: 'LabResultsSummary',
    getComponent: () => LabResultsSummary,
    options: { title: 'Lab Results', ...transparentHeaderOptions },
  },
  { name: 'BiomarkersList', getComponent: () => BiomarkersList, options: { title: 'Biomarkers' } },
  {
    name: 'BiomarkerDetail',
    getComponent: () => BiomarkerDetail,
    options: { title: 'Biomarker Detail', ...transparentHeaderOptions },
  },
  {
    name: 'HealthScoresDetail',
    getComponent: () => HealthScoresDetail,
    options: { title: 'My Health', ...transparentHeaderOptions },
  },
  {
    name: 'RecommendationsList',
    getComponent: () => RecommendationsList,
    options: { title: 'Recommendations' },
  },
  { name: 'my-data/story-show', getComponent: () => StoryShow, options: { headerShown: false } },
  { name: 'my-data/recipe-show', getComponent: () => KitchenRecipeDetails, options: { headerShown: false } },
  { name: 'ActivityCatalogue', getComponent: () => ActivityCatalogue },
  { name: 'GoalRecentLogs', getComponent: () => RecentLogsScreen },
  ...commonRoutes,
];
