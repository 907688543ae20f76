/*
 * Maps the route names of the Today tab's stack to their components and header options. An entry
 * gives its component through a function, so the imported value is read when that function is
 * called and not while the table is built. Entries without options leave the header to whatever
 * the navigator sets. Two groups of routes are spread in from other tables. Names such as
 * TrendDetails and GoalRecentLogs stand in trendsRoutes as well, with the same components, so a
 * change to such an entry here leaves the one there as it was.
 */
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { NowRoutes } from '@/navigation/core/routes';
import { TrendDetails } from '@/screens/(tabs)/my-data/TrendDetails';
import { TrendsAllData } from '@/screens/(tabs)/my-data/TrendsAllData';
import { HabitProgressDetails } from '@/screens/(tabs)/today/habit-progress/HabitProgressDetails';
import { NowRootContainer } from '@/screens/(tabs)/today/NowRootContainer';
import { ActivityCatalogue } from '@/screens/activity-catalogue/ActivityCatalogue';
import { BaselineDetails } from '@/screens/baseline-details/BaselineDetails';
import { ChallengeDetailsScreen } from '@/screens/challenge-details/ChallengeDetailsScreen';
import { DailyFoodLogsScreen } from '@/screens/daily-food-logs/DailyFoodLogsScreen';
import { DayReview } from '@/screens/day-review/DayReview';
import { GLP1SymptomHistoryScreen } from '@/screens/glp1-symptom-history/GLP1SymptomHistoryScreen';
import { GoalDashboard } from '@/screens/goal-dashboard/GoalDashboard';
import { RecentLogsScreen } from '@/screens/goal-recent-logs/RecentLogsScreen';
import { HabitConfigurationScreen } from '@/screens/habit-configuration/HabitConfigurationScreen';
import { IgnoreGlucose } from '@/screens/ignoreGlucose/IgnoreGlucose';
import { StoryShow } from '@/screens/library/StoryShow';
import { PastChallengesScreen } from '@/screens/past-challenges/PastChallengesScreen';
import { ProgramDetailsScreen } from '@/screens/program-details/ProgramDetailsScreen';
import { ProgramFeedbackScreen } from '@/screens/program-feedback/ProgramFeedbackScreen';
import { WaterDetailsScreen } from '@/screens/water/WaterDetailsScreen';

import { commonRoutes } from './commonRoutes';
import type { Screens } from './Screens';
import { sensorRoutes } from './sensorRoutes';
import { SettingsStack } from './SettingsStack';

/**
 * Order matters where a name occurs twice, since the later entry wins: commonRoutes would replace
 * an entry above it, and Settings, coming last, would replace one of that name from commonRoutes.
 * The keys are what navigate calls use, and they can differ from the component's name, as
 * GoalRecentLogs does from RecentLogsScreen.
 */
export const todayRoutes: Screens<NowRoutes> = {
  NowRoot: { getComponent: () => NowRootContainer, options: { headerShown: false } },
  DailyFoodLogs: { getComponent: () => DailyFoodLogsScreen },
  IgnoreGlucose: { getComponent: () => IgnoreGlucose },
  WaterDetails: { getComponent: () => WaterDetailsScreen },
  ProgramDetails: { getComponent: () => ProgramDetailsScreen },
  BaselineDetails: {
    // The spread copies the shared header options into a new object, so the title stays with this
    // screen. DayReview below passes the shared object itself; changing that object would reach
    // every screen that uses it.
    getComponent: () => BaselineDetails,
    options: { title: 'Baseline Phase', ...transparentHeaderOptions },
  },
  DayReview: { getComponent: () => DayReview, options: transparentHeaderOptions },
  ProgramFeedback: { getComponent: () => ProgramFeedbackScreen },
  'my-data/story-show': { getComponent: () => StoryShow, options: { headerShown: false } },
  TrendDetails: { getComponent: () => TrendDetails },
  TrendsAllData: { getComponent: () => TrendsAllData },
  ...sensorRoutes,
  ActivityCatalogue: { getComponent: () => ActivityCatalogue },
  ChallengeDetails: { getComponent: () => ChallengeDetailsScreen },
  PastChallenges: { getComponent: () => PastChallengesScreen },
  HabitProgressDetails: { getComponent: () => HabitProgressDetails },
  HabitConfigurationLive: { getComponent: () => HabitConfigurationScreen },
  GLP1SymptomHistory: { getComponent: () => GLP1SymptomHistoryScreen },
  GoalDashboard: { getComponent: () => GoalDashboard },
  GoalRecentLogs: { getComponent: () => RecentLogsScreen },
  ...commonRoutes,
  Settings: { getComponent: () => SettingsStack, options: { headerShown: false } },
};
