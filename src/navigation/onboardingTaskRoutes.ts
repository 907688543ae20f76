/*
 * Maps the route names of the set-up tasks to what draws them, which is a single screen for some
 * and a navigator of its own for others. The table does not say which task comes next or which is
 * done; it only makes the names reachable. The stack's header is hidden throughout, so a title or
 * a way back at the top has to come from the component itself. Each component sits behind a
 * function, so its import is read when that is called and not while the table is built.
 */
import type { OnboardingTaskRoutes } from '@/navigation/core/routes';
import { BiosensorSetup } from '@/screens/onboarding-tasks/BiosensorSetup';
import { ChallengeLabWork } from '@/screens/onboarding-tasks/ChallengeLabWork';
import { ChallengePreparationV2 } from '@/screens/onboarding-tasks/ChallengePreparationV2';
import { ChallengeProgramIntro } from '@/screens/onboarding-tasks/ChallengeProgramIntro';
import { ConciergeSupport } from '@/screens/onboarding-tasks/ConciergeSupport';
import { DisclaimerV2 } from '@/screens/onboarding-tasks/DisclaimerV2';
import { FoodLogEducation } from '@/screens/onboarding-tasks/FoodLogEducation';
import { HealthPermissionV2 } from '@/screens/onboarding-tasks/HealthPermissionV2';
import { LabWorkOptional } from '@/screens/onboarding-tasks/LabWorkOptional';
import { LearnTheBasicsEducation } from '@/screens/onboarding-tasks/LearnTheBasicsEducation';
import { NutritionistSessionEducation } from '@/screens/onboarding-tasks/NutritionistSessionEducation';
import { OnboardingTasksV2 } from '@/screens/onboarding-tasks/OnboardingTasksV2';
import { OnboardingVideoCompleteTask } from '@/screens/onboarding-tasks/OnboardingVideoCompleteTask';
import { OnboardingVideoCoreTask } from '@/screens/onboarding-tasks/OnboardingVideoCoreTask';
import { ProgramsOrientation } from '@/screens/onboarding-tasks/ProgramsOrientation';
import { PushNotificationsV2 } from '@/screens/onboarding-tasks/PushNotificationsV2';
import { ScheduleLabWork } from '@/screens/onboarding-tasks/ScheduleLabWork';
import { YourJourneyEducation } from '@/screens/onboarding-tasks/YourJourneyEducation';

import { ConnectAiAssistantV2 } from './ConnectAiAssistantV2';
import { DemographicsV2Navigator } from './DemographicsV2Navigator';
import { HealthHistoryGoalsNavigator } from './HealthHistoryGoalsNavigator';
import { JoinChallengeNavigator } from './JoinChallengeNavigator';
import type { Screens } from './Screens';
import { SupplementCheckInsV2Navigator } from './SupplementCheckInsV2Navigator';

/**
 * One object shared by the entries, so a change here reaches all of them. An entry that needs more
 * options spreads it into an object of its own, as `DisclaimerV2` does, and leaves this one as it
 * is.
 */
const ownHeader = { headerShown: false };

/** The set-up tasks of a new member. */
export const onboardingTaskRoutes: Screens<OnboardingTaskRoutes> = {
  OnboardingTasksV2: { getComponent: () => OnboardingTasksV2, options: ownHeader },
  ChallengeProgramIntro: { getComponent: () => ChallengeProgramIntro, options: ownHeader },
  DemographicsV2: { getComponent: () => DemographicsV2Navigator, options: ownHeader },
  HealthHistoryGoals: { getComponent: () => HealthHistoryGoalsNavigator, options: ownHeader },
  ProgramsOrientation: { getComponent: () => ProgramsOrientation, options: ownHeader },
  FoodLogEducation: { getComponent: () => FoodLogEducation, options: ownHeader },
  LearnTheBasicsEducation: { getComponent: () => LearnTheBasicsEducation, options: ownHeader },
  YourJourneyEducation: { getComponent: () => YourJourneyEducation, options: ownHeader },
  ConciergeSupport: { getComponent: () => ConciergeSupport, options: ownHeader },
  BiosensorSetup: { getComponent: () => BiosensorSetup, options: ownHeader },
  NutritionistSessionEducation: { getComponent: () => NutritionistSessionEducation, options: ownHeader },
  LabWorkOptional: { getComponent: () => LabWorkOptional, options: ownHeader },
  ScheduleLabWork: { getComponent: () => ScheduleLabWork, options: ownHeader },
  ChallengeLabWork: { getComponent: () => ChallengeLabWork, options: ownHeader },
  OnboardingVideoCoreTask: { getComponent: () => OnboardingVideoCoreTask, options: ownHeader },
  OnboardingVideoCompleteTask: { getComponent: () => OnboardingVideoCompleteTask, options: ownHeader },
  ChallengePreparationV2: { getComponent: () => ChallengePreparationV2, options: ownHeader },
  JoinChallenge: { getComponent: () => JoinChallengeNavigator, options: ownHeader },
  ConnectAiAssistantV2: { getComponent: () => ConnectAiAssistantV2, options: ownHeader },
  SupplementCheckInsV2: { getComponent: () => SupplementCheckInsV2Navigator, options: ownHeader },
  DisclaimerV2: {
    // Unlike the other tasks, this one covers the whole screen and cannot be swiped away. On iOS a
    // plain 'modal' would be a card with the screen before it still showing behind.
    // `gestureEnabled` concerns the swipe alone: a call to `goBack` or Android's back button is
    // not stopped by it.
    getComponent: () => DisclaimerV2,
    options: { ...ownHeader, gestureEnabled: false, presentation: 'fullScreenModal' },
  },
  PushNotificationsV2: { getComponent: () => PushNotificationsV2, options: ownHeader },
  HealthPermissionV2: { getComponent: () => HealthPermissionV2, options: ownHeader },
};
