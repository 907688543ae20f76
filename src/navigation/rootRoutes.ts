/*
 * Maps route names to components in two tables, one for members who are signed in and one for
 * those who are not. Both spread the same openRoutes, so a change there reaches both. An entry
 * holds a function that returns its component, and options where the navigator's defaults do not
 * fit. Key order counts, since a stack without a named home starts at its first screen. WebScreen
 * and StoryShow are each registered under two names, so a change to either component shows on both
 * routes.
 */
import type { RootRoutes } from '@/navigation/core/routes';
import { ActivityCatalogueFilters } from '@/screens/activity-catalogue/ActivityCatalogueFilters';
import { ClientInvitationScreen } from '@/screens/client-invitation/ClientInvitationScreen';
import { OnboardingDexcomG6 } from '@/screens/dexcom-setup/OnboardingDexcomG6';
import { StabilityScoreOnboarding } from '@/screens/glucose-stability-intro/StabilityScoreOnboarding';
import { HabitSelection } from '@/screens/habit-selection/HabitSelection';
import { InsightContentViewerModal } from '@/screens/insight-story/InsightContentViewerModal';
import { LearnContent } from '@/screens/learn-content/LearnContent';
import { AuthorShow } from '@/screens/library/AuthorShow';
import { KitchenRecipeDetails } from '@/screens/library/KitchenRecipeDetails';
import { StoryShow } from '@/screens/library/StoryShow';
import { WhatsNewModal } from '@/screens/library/WhatsNewModal';
import { LoggingNonFood } from '@/screens/logging-non-food/LoggingNonFood';
import { LoggingWithMacros } from '@/screens/logging-with-macros/LoggingWithMacros';
import { DisclaimerScreen } from '@/screens/onboarding-end/DisclaimerScreen';
import { OnboardingAllSetScreen } from '@/screens/onboarding-end/OnboardingAllSetScreen';
import { ShakeReport } from '@/screens/shake-report/ShakeReport';
import { HealthPermission } from '@/screens/software-only-onboarding/HealthPermission';
import { PushNotificationsOnboarding } from '@/screens/software-only-onboarding/PushNotificationsOnboarding';
import { VideoGuidePlayer } from '@/screens/video-guides/VideoGuidePlayer';
import { LoggingWater } from '@/screens/water/LoggingWater';
import { WebScreen } from '@/screens/web/WebScreen';

import { AuthStackNavigator } from './AuthStackNavigator';
import { MainTabNavigator } from './MainTabNavigator';
import { NewHabitRecommendationStack } from './NewHabitRecommendationStack';
import { onboardingTaskRoutes } from './onboardingTaskRoutes';
import { ProgramFlowStack } from './ProgramFlowStack';
import type { Screens } from './Screens';
import { SoftwareOnlyOnboarding } from './SoftwareOnlyOnboarding';

/** Terms, help, feedback and invitations open from everywhere. */
const openRoutes: Screens<Pick<RootRoutes, 'ClientInvitation' | 'WebModal'>> = {
  WebModal: { getComponent: () => WebScreen },
  ClientInvitation: { getComponent: () => ClientInvitationScreen },
};

// Only the machine behind the steps moves between them.
const step = { headerShown: false, gestureEnabled: false };

/** What a member can open who is signed in. The tabs come first. */
export const rootRoutes: Screens<Omit<RootRoutes, 'Auth'>> = {
  MainTabs: { getComponent: () => MainTabNavigator, options: { headerShown: false } },
  ...openRoutes,
  LoggingWithMacros: {
    // The arrow reads the import when it is called, not while this table is built. Otherwise a
    // module still loading in an import cycle could leave undefined in the table.
    getComponent: () => LoggingWithMacros,
    // A swipe would pass the question about unsaved items.
    options: { headerShown: false, presentation: 'fullScreenModal', gestureEnabled: false },
  },
  LoggingNonFood: {
    // Gestures are not set here, so the navigator's default holds, unlike in the entry above.
    getComponent: () => LoggingNonFood,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  ProgramFlowModal: {
    // With the header off, the outer stack draws no bar above what this component renders. If that
    // brings a header of its own, the member would otherwise see two.
    getComponent: () => ProgramFlowStack,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  LoggingWater: {
    // The modal lies on top of the stack and the screens beneath stay mounted, so closing it
    // brings the member back to them with their state kept.
    getComponent: () => LoggingWater,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  NewHabitRecommendationFlow: {
    // Navigation calls go by the key, which differs from the component's name here. The component
    // can be swapped without touching callers, but renaming the key breaks them.
    getComponent: () => NewHabitRecommendationStack,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  ShakeReport: { getComponent: () => ShakeReport, options: { presentation: 'modal' } },
  ActivityCatalogueFilters: { getComponent: () => ActivityCatalogueFilters },
  HabitSelection: { getComponent: () => HabitSelection },
  OnboardingDexcomG6: { getComponent: () => OnboardingDexcomG6 },
  LoggingWithMacrosWebModal: { getComponent: () => WebScreen },
  LoggingWithMacrosLibraryStoryShow: { getComponent: () => StoryShow, options: { headerShown: false } },
  SoftwareOnlyOnboarding: { getComponent: () => SoftwareOnlyOnboarding, options: step },
  HealthPermission: { getComponent: () => HealthPermission, options: step },
  PushNotifications: { getComponent: () => PushNotificationsOnboarding, options: step },
  InsightContentViewerModal: {
    getComponent: () => InsightContentViewerModal,
    options: { headerShown: false, presentation: 'fullScreenModal' },
  },
  StabilityScoreOnboarding: {
    // Unlike the other full-screen modals written out in this table, this one leaves headerShown
    // unset and so takes the navigator's setting.
    getComponent: () => StabilityScoreOnboarding,
    options: { presentation: 'fullScreenModal' },
  },
  Disclaimer: { getComponent: () => DisclaimerScreen, options: { headerShown: false } },
  OnboardingAllSet: { getComponent: () => OnboardingAllSetScreen, options: { headerShown: false } },
  ...onboardingTaskRoutes,
  'library/story-show': { getComponent: () => StoryShow, options: { headerShown: false } },
  'library/recipe-show': { getComponent: () => KitchenRecipeDetails, options: { headerShown: false } },
  'library/author-show': { getComponent: () => AuthorShow, options: { headerShown: false } },
  LearnContent: { getComponent: () => LearnContent },
  WhatsNewModal: {
    // Returning null puts nothing where the back button would be. Without headerLeft the
    // navigator's default for that place would return.
    getComponent: () => WhatsNewModal,
    options: { headerLeft: () => null, presentation: 'modal', title: '' },
  },
  VideoGuidePlayer: { getComponent: () => VideoGuidePlayer, options: { title: 'Video guide' } },
};

/**
 * The type takes its shared names from openRoutes, so the two stay in step. Auth belongs to this
 * table alone, as the type of rootRoutes omits it.
 */
export const signedOutRoutes: Screens<Pick<RootRoutes, 'Auth' | keyof typeof openRoutes>> = {
  Auth: { getComponent: () => AuthStackNavigator, options: { headerShown: false } },
  ...openRoutes,
};
