/*
 * Maps the route names of the My Data stack to their components and header options. Details that
 * can also be opened from Today, such as TrendDetails, have an entry in both tables, so each stack
 * can show them itself. Most titles are set here, next to the component, and the routes in
 * commonRoutes come last, so they would replace an entry of the same name above.
 */
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { TrendsRoutes } from '@/navigation/core/routes';
import { BiomarkerDetail } from '@/screens/(tabs)/my-data/biomarker-detail/BiomarkerDetail';
import { BiomarkersListScreen } from '@/screens/(tabs)/my-data/biomarkers/BiomarkersListScreen';
import { HealthScoresDetail } from '@/screens/(tabs)/my-data/health-score/HealthScoresDetail';
import { LabResultsSummary } from '@/screens/(tabs)/my-data/lab-results/LabResultsSummary';
import { MyNutritionBreakdown } from '@/screens/(tabs)/my-data/MyNutritionBreakdown';
import { RecommendationsList } from '@/screens/(tabs)/my-data/recommendations/RecommendationsList';
import { TrendDetails } from '@/screens/(tabs)/my-data/TrendDetails';
import { TrendsAllData } from '@/screens/(tabs)/my-data/TrendsAllData';
import { TrendsHome } from '@/screens/(tabs)/my-data/TrendsHome';
import { ActivityCatalogue } from '@/screens/activity-catalogue/ActivityCatalogue';
import { RecentLogsScreen } from '@/screens/goal-recent-logs/RecentLogsScreen';
import { KitchenRecipeDetails } from '@/screens/library/KitchenRecipeDetails';
import { StoryShow } from '@/screens/library/StoryShow';

import { commonRoutes } from './commonRoutes';
import type { Screens } from './Screens';

/** The screens of My Data. */
export const trendsRoutes: Screens<TrendsRoutes> = {
  TrendsHome: { getComponent: () => TrendsHome, options: { headerShown: false } },
  TrendDetails: { getComponent: () => TrendDetails },
  TrendsAllData: { getComponent: () => TrendsAllData },
  MyNutritionBreakdown: { getComponent: () => MyNutritionBreakdown },
  LabResultsSummary: {
    // The title stands before the spread, so a title within transparentHeaderOptions would win
    // over it. The same holds for the two other entries built this way.
    getComponent: () => LabResultsSummary,
    options: { title: 'Lab Results', ...transparentHeaderOptions },
  },
  BiomarkersList: { getComponent: () => BiomarkersListScreen, options: { title: 'Biomarkers' } },
  BiomarkerDetail: {
    // A fixed title that is the same for each biomarker, unless the screen sets its own options
    // once it is open.
    getComponent: () => BiomarkerDetail,
    options: { title: 'Biomarker Detail', ...transparentHeaderOptions },
  },
  HealthScoresDetail: {
    // The title is only what the header shows; navigation goes by the key, so this text can change
    // without touching any caller.
    getComponent: () => HealthScoresDetail,
    options: { title: 'My Health', ...transparentHeaderOptions },
  },
  RecommendationsList: { getComponent: () => RecommendationsList, options: { title: 'Recommendations' } },
  'my-data/story-show': { getComponent: () => StoryShow, options: { headerShown: false } },
  'my-data/recipe-show': { getComponent: () => KitchenRecipeDetails, options: { headerShown: false } },
  ActivityCatalogue: { getComponent: () => ActivityCatalogue },
  GoalRecentLogs: { getComponent: () => RecentLogsScreen },
  ...commonRoutes,
};
