import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { NowRoutes } from '@/navigation/core/routes';
import { TrendsAllData } from '@/screens/(tabs)/my-data/TrendsAllData';
import { TrendDetails } from '@/screens/(tabs)/my-data/TrendDetails';
import { NowRootContainer } from '@/screens/(tabs)/today/NowRootContainer';
import { BaselineDetails } from '@/screens/baseline-details/BaselineDetails';
import { ActivityCatalogue } from '@/screens/activity-catalogue/ActivityCatalogue';
import { ChallengeDetailsScreen } from '@/screens/challenge-details/ChallengeDetailsScreen';
import { GLP1SymptomHistoryScreen } from '@/screens/glp1-symptom-history/GLP1SymptomHistoryScreen';
import { HabitProgressDetails } from '@/screens/(tabs)/today/habit-progress/HabitProgressDetails';
import { HabitConfigurationScreen } from '@/screens/habit-configuration/HabitConfigurationScreen';
import { DailyFoodLogsScreen } from '@/screens/daily-food-logs/DailyFoodLogsScreen';
import { DayReview } from '@/screens/day-review/DayReview';
import { GoalDashboard } from '@/screens/goal-dashboard/GoalDashboard';
import { RecentLogsScreen } from '@/screens/goal-recent-logs/RecentLogsScreen';
import { IgnoreGlucose } from '@/screens/ignoreGlucose/IgnoreGlucose';
import { StoryShow } from '@/screens/library/StoryShow';
import { PastChallengesScreen } from '@/screens/past-challenges/PastChallengesScreen';
import { ProgramDetailsScreen } from '@/screens/program-details/ProgramDetailsScreen';
import { ProgramFeedbackScreen } from '@/screens/program-feedback/ProgramFeedbackScreen';
import { WaterDetailsScreen } from '@/screens/water/WaterDetailsScreen';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';
import { sensorRoutes } from './sensorRoutes';

export const todayRoutes: RouteList<NowRoutes> = [
  { name: 'NowRoot', getComponent: () => NowRootContainer, options: { headerShown: false } },
  { name: 'DailyFoodLogs', getComponent: () => DailyFoodLogsScreen },
  { name: 'IgnoreGlucose', getComponent: () => IgnoreGlucose },
  { name: 'WaterDetails', getComponent: () => WaterDetailsScreen },
  { name: 'ProgramDetails', getComponent: () => ProgramDetailsScreen },
  {
    name: 'BaselineDetails',
    getComponent: () => BaselineDetails,
    options: { title: 'Baseline Phase', ...transparentHeaderOptions },
  },
  { name: 'DayReview', getComponent: () => DayReview, options: transparentHeaderOptions },
  { name: 'ProgramFeedback', getComponent: () => ProgramFeedbackScreen },
  { name: 'my-data/story-show', getComponent: () => StoryShow, options: { headerShown: false } },
  { name: 'TrendDetails', getComponent: () => TrendDetails },
  { name: 'TrendsAllData', getComponent: () => TrendsAllData },
  ...sensorRoutes,
  { name: 'ActivityCatalogue', getComponent: () => ActivityCatalogue },
  { name: 'ChallengeDetails', getComponent: () => ChallengeDetailsScreen },
  { name: 'PastChallenges', getComponent: () => PastChallengesScreen },
  { name: 'HabitProgressDetails', getComponent: () => HabitProgressDetails },
  { name: 'HabitConfigurationLive', getComponent: () => HabitConfigurationScreen },
  { name: 'GLP1SymptomHistory', getComponent: () => GLP1SymptomHistoryScreen },
  { name: 'GoalDashboard', getComponent: () => GoalDashboard },
  { name: 'GoalRecentLogs', getComponent: () => RecentLogsScreen },
  ...commonRoutes,
];
