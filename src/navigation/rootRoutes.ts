import { setKnownRoutes } from '@/navigation/core/hasRoute';
import type { RootRoutes } from '@/navigation/core/routes';
import { ActivityCatalogueFilters } from '@/screens/activity-catalogue/ActivityCatalogueFilters';
import { ClientInvitationScreen } from '@/screens/client-invitation/ClientInvitationScreen';
import { AuthorShow } from '@/screens/library/AuthorShow';
import { KitchenRecipeDetails } from '@/screens/library/KitchenRecipeDetails';
import { StoryShow } from '@/screens/library/StoryShow';
import { WhatsNewModal } from '@/screens/library/WhatsNewModal';
import { LearnContent } from '@/screens/learn-content/LearnContent';
import { OnboardingDexcomG6 } from '@/screens/dexcom-setup/OnboardingDexcomG6';
import { StabilityScoreOnboarding } from '@/screens/glucose-stability-intro/StabilityScoreOnboarding';
import { HabitSelection } from '@/screens/habit-selection/HabitSelection';
import { InsightContentViewerModal } from '@/screens/insight-story/InsightContentViewerModal';
import { LoggingNonFood } from '@/screens/logging-non-food/LoggingNonFood';
import { LoggingWithMacros } from '@/screens/logging-with-macros/LoggingWithMacros';
import { VideoGuidePlayer } from '@/screens/video-guides/VideoGuidePlayer';
import { LoggingWater } from '@/screens/water/LoggingWater';
import { HealthPermission } from '@/screens/software-only-onboarding/HealthPermission';
import { PushNotificationsOnboarding } from '@/screens/software-only-onboarding/PushNotificationsOnboarding';
import { ShakeReport } from '@/screens/shake-report/ShakeReport';
import { DisclaimerScreen } from '@/screens/onboarding-end/DisclaimerScreen';
import { OnboardingAllSetScreen } from '@/screens/onboarding-end/OnboardingAllSetScreen';
import { WebScreen } from '@/screens/web/WebScreen';

import { AuthStackNavigator } from './AuthStackNavigator';
import { JoinChallengeNavigator } from './JoinChallengeNavigator';
import { libraryRoutes } from './libraryRoutes';
import { MainTabNavigator } from './MainTabNavigator';
import { moreRoutes } from './moreRoutes';
import { NewHabitRecommendationStack } from './NewHabitRecommendationStack';
import { programFlowRoutes } from './programFlowRoutes';
import { ProgramFlowStack } from './ProgramFlowStack';
import { onboardingTaskRoutes } from './onboardingTaskRoutes';
import type { RouteList } from './RouteList';
import { settingsRoutes } from './settingsRoutes';
import { SoftwareOnlyOnboarding } from './SoftwareOnlyOnboardingStack';
import { todayRoutes } from './todayRoutes';
import { trendsRoutes } from './trendsRoutes';

/** Terms, help, feedback and invitations open from everywhere. */
const openRoutes: RouteList<Pick<RootRoutes, 'ClientInvitation' | 'WebModal'>> = [
  { name: 'WebModal', getComponent: () => WebScreen },
  { name: 'ClientInvitation', getComponent: () => ClientInvitationScreen },
];

// Only the machine behind the steps moves between them.
const step = { headerShown: false, gestureEnabled: false };

/** What a member can open who is signed in. The tabs come first. */
export const rootRoutes: RouteList<RootRoutes> = [
  { name: 'MainTabs', getComponent: () => MainTabNavigator, options: { headerShown: false } },
  ...openRoutes,
  {
    name: 'LoggingWithMacros',
    getComponent: () => LoggingWithMacros,
    // A swipe would pass the question about unsaved items.
    options: { headerShown: false, presentation: 'fullScreenModal', gestureEnabled: false },
  },
  {
    name: 'LoggingNonFood',
    getComponent: () => LoggingNonFood,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  {
    name: 'ProgramFlowModal',
    getComponent: () => ProgramFlowStack,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  {
    name: 'LoggingWater',
    getComponent: () => LoggingWater,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  {
    name: 'NewHabitRecommendationFlow',
    getComponent: () => NewHabitRecommendationStack,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  { name: 'JoinChallenge', getComponent: () => JoinChallengeNavigator, options: { headerShown: false } },
  { name: 'ShakeReport', getComponent: () => ShakeReport, options: { presentation: 'modal' } },
  { name: 'ActivityCatalogueFilters', getComponent: () => ActivityCatalogueFilters },
  { name: 'HabitSelection', getComponent: () => HabitSelection },
  { name: 'OnboardingDexcomG6', getComponent: () => OnboardingDexcomG6 },
  { name: 'LoggingWithMacrosWebModal', getComponent: () => WebScreen },
  {
    name: 'LoggingWithMacrosLibraryStoryShow',
    getComponent: () => StoryShow,
    options: { headerShown: false },
  },
  { name: 'SoftwareOnlyOnboarding', getComponent: () => SoftwareOnlyOnboarding, options: step },
  { name: 'HealthPermission', getComponent: () => HealthPermission, options: step },
  { name: 'PushNotifications', getComponent: () => PushNotificationsOnboarding, options: step },
  {
    name: 'InsightContentViewerModal',
    getComponent: () => InsightContentViewerModal,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  {
    name: 'StabilityScoreOnboarding',
    getComponent: () => StabilityScoreOnboarding,
    options: { presentation: 'fullScreenModal' },
  },
  { name: 'Disclaimer', getComponent: () => DisclaimerScreen, options: { headerShown: false } },
  { name: 'OnboardingAllSet', getComponent: () => OnboardingAllSetScreen, options: { headerShown: false } },
  ...onboardingTaskRoutes,
  { name: 'library/story-show', getComponent: () => StoryShow, options: { headerShown: false } },
  { name: 'library/recipe-show', getComponent: () => KitchenRecipeDetails, options: { headerShown: false } },
  { name: 'library/author-show', getComponent: () => AuthorShow, options: { headerShown: false } },
  { name: 'LearnContent', getComponent: () => LearnContent },
  {
    name: 'WhatsNewModal',
    getComponent: () => WhatsNewModal,
    options: { headerLeft: () => null, presentation: 'modal', title: '' },
  },
  { name: 'VideoGuidePlayer', getComponent: () => VideoGuidePlayer, options: { title: 'Video guide' } },
];
setKnownRoutes(
  rootRoutes,
  todayRoutes,
  trendsRoutes,
  moreRoutes,
  settingsRoutes,
  programFlowRoutes,
  libraryRoutes,
);

export const signedOutRoutes: RouteList<RootRoutes> = [
  { name: 'Auth', getComponent: () => AuthStackNavigator, options: { headerShown: false } },
  ...openRoutes,
];
