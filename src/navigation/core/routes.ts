import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ActivityCatalogueSearchParams } from '@/data/activity-catalogue/activityCatalogueSearchParams';
import type { ProgramType, SupportedTargetMetricType, TrendMetric } from '@/data/gql/enums';
import type { HabitLoopsContext } from '@/data/habit-targets/habitLoopsContext';
import type { InsightStory } from '@/data/insights/UserFeed';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { RecipeContent } from '@/data/library/records/Recipe';
import type { ExistingLogData } from '@/data/logging-with-macros/ExistingLogData';
import type { CoachHabitRecommendation, Recommender } from '@/data/programs/CoachHabitRecommendation';
import type { ProgramGoal } from '@/data/programs/ProgramGoal';
import type { SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import type { ScoreInputType, ScoreType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';

import type { LogInputMode } from './logInputModes';
import type { LogSource } from './LogSource';

// Every route of the app with its parameters, one table for each navigator. A screen reads its own with
// `useRoute<RouteOf<'EntryDetail'>>()`; `useNavigation()` knows all of them, for a call reaches the nearest
// stack that holds the name. The navigators list a screen for each name, or do not compile.

type None = undefined;
/** The screen to open inside, with its parameters. */
type Into<Inner extends object> = NavigatorScreenParams<Inner>;

export interface WebScreenParams {
  /** An address, or a path of the web app. */
  url?: string;
  title?: string;
  shouldAuthenticate?: boolean;
  isModal?: boolean;
  shouldHandleMessagesFromWebApp?: boolean;
  /** Shared in place of `url`. */
  shareUrl?: string;
}

interface LearnContentParams {
  /** A full slug of the CMS, or its last part. */
  slug?: string;
  /** Stands in the header until the content has come. */
  title?: string;
  isModal?: boolean;
}

interface RecipeParams {
  storyblokUuid: string;
  recipeContent: RecipeContent;
  recipeSlug: string;
  hideBackButton?: boolean;
}

interface StoryParams {
  slug: string;
  touchesScreenTop?: boolean;
}

/** The signed-out screens. */
export type AuthRoutes = {
  Welcome: None;
  LearnMore1: None;
  LearnMore2: None;
  LearnMore3: None;
  LearnMore4: None;
  LearnMore5: None;
  SignIn: None;
  LearnContent: LearnContentParams;
};

/** The tabs, in the order of the tab bar. */
export type TabRoutes = {
  NowTab: Into<NowRoutes> | None;
  /** Carries the logging button; its own screen is never shown. */
  UseLoggingInstead: None;
  TrendsTab: Into<TrendsRoutes> | None;
  MoreTab: Into<MoreRoutes> | None;
};

/** Screens that Today and My Data both hold, so that they open over the tab the member is in. */
export type CommonRoutes = {
  EntryDetail: { id: string };
  SleepSources: None;
  NotFound: None;
  WebModal: WebScreenParams;
  ZoneCompare: { zones: UiZone[] };
  ZoneCompareSelect: { zoneId: string };
  ZoneExplainableScore: { zoneId: string };
  ZoneStatsShowDetails: { scoreInput: ScoreInputType; scoreType?: ScoreType; title?: string };
  GlucoseResponse: { zoneId: string };
};

export type NowRoutes = CommonRoutes & {
  NowRoot:
    | {
        tourKey?: string;
        'connect-sensor'?: string;
        navigateToTakeoverView?: 'dayData' | 'dailyMacros' | 'habits';
      }
    | None;
  SensorModule: None;
  SensorSync: None;
  SensorConnectionSelection: { configs: SensorConfiguration[] };
  Settings: Into<SettingsRoutes> | None;
  TrendDetails: { metric: TrendMetric; unit?: string; source?: string };
  TrendsAllData: { metric: TrendMetric; unit?: string };
  'my-data/story-show': StoryParams;
  ActivityCatalogue: { searchParams?: ActivityCatalogueSearchParams } | None;
  HabitProgressDetails: { date: string; target: SupportedTargetMetricType };
  HabitConfigurationLive: { metricType: SupportedTargetMetricType };
  DayReview: { date?: string } | None;
  /** Milliseconds. */
  IgnoreGlucose: { startDateToIgnore?: number } | None;
  BaselineDetails: None;
  PastChallenges: None;
  ChallengeDetails: { challengeId: string; status: string; fromBanner?: boolean; initialDate?: string };
  DailyFoodLogs: { date: string };
  WaterDetails: { date: string };
  ProgramDetails: None;
  GLP1SymptomHistory: None;
  GoalDashboard: None;
  ProgramFeedback: { program: { title: string }; initialFeedbackType?: 'up' | 'down' };
  GoalRecentLogs: { goal: ProgramGoal };
};

/** The screens of My Data. */
export type TrendsRoutes = CommonRoutes & {
  TrendsHome: None;
  TrendDetails: NowRoutes['TrendDetails'];
  TrendsAllData: NowRoutes['TrendsAllData'];
  ActivityCatalogue: NowRoutes['ActivityCatalogue'];
  'my-data/recipe-show': RecipeParams;
  'my-data/story-show': StoryParams;
  MyNutritionBreakdown: None;
  GoalRecentLogs: NowRoutes['GoalRecentLogs'];
  LabResultsSummary: { visitId?: string } | None;
  HealthScoresDetail: None;
  BiomarkersList:
    | { filter?: 'in-range' | 'out-of-range'; visitId?: string; categoryId?: string; categoryName?: string }
    | None;
  BiomarkerDetail: { biomarkerId: string; biomarkerName?: string };
  RecommendationsList: None;
};

export type MoreRoutes = {
  MoreHome: None;
  DietitianHome: None;
  LibraryTab: Into<LibraryRoutes> | None;
  MetabolicPanelHome: None;
  VideoGuideResources: None;
  Settings: Into<SettingsRoutes> | None;
  SensorModule: None;
  SensorSync: None;
  SensorConnectionSelection: NowRoutes['SensorConnectionSelection'];
};

export type LibraryRoutes = {
  library: None;
  'library/search': None;
  'library/bookmarks': None;
  'library/history': None;
  'library/all-categories': None;
  'library/all-categories/category-show': { mealType?: string; customHeaderTitle?: string } | None;
  'library/all-latest': None;
  'library/all-recommended': None;
};

export type SettingsRoutes = {
  SettingsRoot: { tourKey?: string; initialSearchQuery?: string } | None;
  'settings/about': None;
  AiAssistants: None;
  AiAssistantDetail: { connectionId: string };
  AiAssistantConnect: { kind: string };
  'settings/health-data-import': None;
  Disclaimer: None;
  GiftCardsWebView: None;
  NotificationInstructions: None;
  NotificationSettings: None;
  Personalization: None;
  ReferFriend: None;
  HeartRateSettings: None;
  SensorModule: None;
  WebModal: WebScreenParams;
  HealthDebugger: Into<HealthDebuggerRoutes> | None;
  DebugMenu: Into<DebugMenuRoutes> | None;
};

/** The tools of those who build the app. */
export type DebugMenuRoutes = {
  DebugMenuHome: None;
  ComponentLibrary: None;
  TypographyDemo: None;
  ToastMessagesDemo: None;
  InsightsDebugger: None;
  InsightCardPreviewer: { item: Pick<UserFeed, 'identifier' | 'content'> };
  EnabledFeatureFlagsViewer: None;
  LabsDebugger: None;
  OnboardingDebugger: None;
  QueuedModalDemo: None;
  PerformanceDemo: None;
  ListItemContentThumbnailDemo: None;
  OverrideFeatureFlags: None;
  XaiPoweredByTideraDemo: None;
};

/** Behind "Health debugger" in the debug menu. */
export type HealthDebuggerRoutes = {
  HealthDebuggerMain: None;
  WorkoutsDebugger: None;
  SleepDebugger: None;
  HeartRateDebugger: None;
  StepsDebugger: None;
  ActiveEnergyDebugger: None;
  BasalEnergyDebugger: None;
  GlucoseDebugger: None;
  WeightDebugger: None;
  HeightDebugger: None;
  WaterIntakeDebugger: None;
  MindfulTimeDebugger: None;
  MenstruationDebugger: None;
  BasalBodyTemperatureDebugger: None;
};

export type SoftwareOnlyOnboardingRoutes = {
  SoftwareOnlyWelcome: None;
  DemographicsWelcome: None;
  SoftwareOnlySexAtBirth: None;
  SoftwareOnlyHeight: None;
  SoftwareOnlyWeightCurrent: None;
  OnboardingHabitSetup: None;
  HabitSelection: RootRoutes['HabitSelection'];
};

/** A recommended habit takes the place of another. */
export type NewHabitRoutes = {
  RecapAndRemoveHabit: None;
  ConfigureNewHabit: None;
  ReviewAndConfirm: None;
};

/** The program set-up flow. */
export type ProgramFlowRoutes = {
  ProgramSettings: None;
  ProgramSelection: ProgramSelectionParams | None;
  ProgramPreview: None;
  SelectSecondaryHabits: None;
  HabitSelection: RootRoutes['HabitSelection'];
  ProgramChangeHabitSelection: None;
  ProgramReview: None;
  ProgramFeedback: NowRoutes['ProgramFeedback'];
  GoalDashboard: None;
  GoalRecentLogs: NowRoutes['GoalRecentLogs'];
  CurrentWeight: None;
  IdealWeight: None;
  ActivityLevel: None;
  EditCurrentWeight: None;
  EditIdealWeight: None;
  EditActivityLevel: None;
  CheckInsConfiguration: None;
  CheckInConfigDetail: { configId: string };
  HabitLoopsOnboarding: { debugMode: boolean; habitContext?: HabitLoopsContext };
  GLP1TreatmentState: None;
  GLP1MedicationDetails: None;
  GLP1DoseDayTime: None;
  GLP1PostEnrollmentOnboarding: None;
};

interface ProgramSelectionParams {
  recommendedProgramType?: ProgramType;
  /** Starts the set-up of this program at once. */
  startProgramFlow?: ProgramType;
  recommendedHabits?: readonly CoachHabitRecommendation[];
  recommendedBy?: Recommender;
}

export type LoggingRoutes = {
  LoggingWithMacros:
    | {
        source?: LogSource;
        timestamp?: number;
        /** The meal to edit or copy. */
        existingData?: ExistingLogData;
        isQuickLog?: boolean;
        mode?: LogInputMode;
      }
    | None;
  LoggingNonFood:
    | {
        id?: string;
        type?: string;
        title?: string;
        note?: string;
        timestamp?: number;
        source?: LogSource;
        sourceId?: string;
        /** How many screens close once the log is deleted; 1 when absent. */
        screensNumberToPopTo?: number;
      }
    | None;
  LoggingWater: { id?: string; timestamp?: number; volumeOz?: number; source?: LogSource } | None;
  LoggingWithMacrosWebModal: WebScreenParams;
  LoggingWithMacrosLibraryStoryShow: { slug: string };
};

/** One of the set-up tasks. */
export type ConnectAiAssistantRoutes = {
  ConnectAiAssistantChoose: None;
  ConnectAiAssistantConnect: { kind: string };
};

/** A question that a review has opened again. */
export type QuestionParams =
  | {
      editMode?: boolean;
      /** The part of the screen to begin at. */
      scrollTo?: string;
    }
  | None;

/** The questions of the set-up task about the member. */
export type PersonalDetailsRoutes = {
  SexAtBirthV2: QuestionParams;
  HeightV2: QuestionParams;
  WeightV2: QuestionParams;
  IdealWeightV2: QuestionParams;
  ActivityLevelV2: QuestionParams;
  HealthGoalsV2: QuestionParams;
  MedicalHistoryV2: QuestionParams;
  LifestyleV2: QuestionParams;
  DietNutritionV2: QuestionParams;
  DemographicsReviewV2: None;
};

/** The questions of the set-up task about the member's health history and goals. */
export type HealthHistoryRoutes = {
  MedicalHistoryScreen: QuestionParams;
  LifestyleScreen: QuestionParams;
  DietNutritionScreen: QuestionParams;
  HealthGoalsScreen: QuestionParams;
  HealthHistoryReviewScreen: None;
};

export type SupplementCheckInsRoutes = {
  SupplementCheckInsSelection: None;
  SupplementCheckInConfigV2: {
    configId: string;
    /** All that are gone through, one after the other. */
    selectedIds: readonly string[];
    currentIndex: number;
    /** Opened from the review. */
    isEditing?: boolean;
  };
  SupplementCheckInsReviewV2: None;
};

export type JoinChallengeRoutes = {
  /** "onboarding" as a set-up task. */
  JoinChallengeHome: { source?: string } | None;
  ChallengeDetails: NowRoutes['ChallengeDetails'];
};

/** The set-up tasks of a new member. */
export type OnboardingTaskRoutes = {
  OnboardingTasksV2: { initialTaskType?: string } | None;
  ChallengeProgramIntro: None;
  LabWorkOptional: None;
  ScheduleLabWork: None;
  ProgramsOrientation: None;
  BiosensorSetup: None;
  OnboardingVideoCoreTask: None;
  OnboardingVideoCompleteTask: None;
  ChallengeLabWork: None;
  JoinChallenge: { source: string };
  DemographicsV2: Into<PersonalDetailsRoutes> | None;
  HealthHistoryGoals: Into<HealthHistoryRoutes> | None;
  ChallengePreparationV2: None;
  FoodLogEducation: None;
  LearnTheBasicsEducation: None;
  YourJourneyEducation: None;
  ConciergeSupport: None;
  NutritionistSessionEducation: { bookingUrl?: string } | None;
  PushNotificationsV2: None;
  HealthPermissionV2: None;
  ConnectAiAssistantV2: Into<ConnectAiAssistantRoutes> | None;
  SupplementCheckInsV2: Into<SupplementCheckInsRoutes> | None;
  DisclaimerV2: None;
};

export type RootRoutes = LoggingRoutes &
  OnboardingTaskRoutes & {
    Auth: Into<AuthRoutes> | None;
    MainTabs: Into<TabRoutes> | None;
    SoftwareOnlyOnboarding: Into<SoftwareOnlyOnboardingRoutes> | None;
    HealthPermission: None;
    PushNotifications: None;
    Disclaimer: None;
    OnboardingAllSet: None;
    ProgramFlowModal: Into<ProgramFlowRoutes> | None;
    NewHabitRecommendationFlow:
      | { newMetricType: string; recommendedValue: number; replacesMetricType?: string }
      | None;
    HabitSelection: { shouldShowRecommended?: boolean } | None;
    LearnContent: LearnContentParams;
    'library/story-show': StoryParams;
    'library/recipe-show': RecipeParams;
    'library/author-show': { postSlug: string };
    WhatsNewModal: { post: LearnArticle };
    WebModal: WebScreenParams;
    /** Shows the story of an insight, or that of a template by its identifier. */
    InsightContentViewerModal: {
      insight?: InsightStory;
      insightIdentifier?: string;
      onCompleted?: () => void;
    };
    VideoGuidePlayer: { loomId: string };
    StabilityScoreOnboarding: { debugMode: boolean };
    ActivityCatalogueFilters: None;
    OnboardingDexcomG6: { required?: boolean } | None;
    ClientInvitation: { token?: string } | None;
    ShakeReport: { screenshotUri: string | null; screenName: string | null };
  };

export type Routes = RootRoutes &
  AuthRoutes &
  TabRoutes &
  NowRoutes &
  TrendsRoutes &
  MoreRoutes &
  LibraryRoutes &
  SettingsRoutes &
  DebugMenuRoutes &
  HealthDebuggerRoutes &
  SoftwareOnlyOnboardingRoutes &
  ConnectAiAssistantRoutes &
  SupplementCheckInsRoutes &
  PersonalDetailsRoutes &
  HealthHistoryRoutes &
  ProgramFlowRoutes &
  NewHabitRoutes;

export type RouteName = keyof Routes;
export type RouteOf<Name extends RouteName> = RouteProp<Routes, Name>;
export type ScreenNavigation = NativeStackNavigationProp<Routes>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
