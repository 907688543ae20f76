import type { OnboardingTaskRoutes } from '@/navigation/core/routes';
import { BiosensorSetup } from '@/screens/onboarding-tasks/BiosensorSetup';
import { ChallengeLabWork } from '@/screens/onboarding-tasks/ChallengeLabWork';
import { ChallengePreparationV2 } from '@/screens/onboarding-tasks/ChallengePreparationV2';
import { ChallengeProgramIntro } from '@/screens/onboarding-tasks/ChallengeProgramIntro';
import { ConciergeSupport } from '@/screens/onboarding-tasks/ConciergeSupport';
import { DisclaimerV2 } from '@/screens/onboarding-tasks/DisclaimerV2';
import { FoodLogEducation } from '@/screens/onboarding-tasks/FoodLogEducation';
import { LabWorkOptional } from '@/screens/onboarding-tasks/LabWorkOptional';
import { HealthPermissionV2 } from '@/screens/onboarding-tasks/HealthPermissionV2';
import { LearnTheBasicsEducation } from '@/screens/onboarding-tasks/LearnTheBasicsEducation';
import { NutritionistSessionEducation } from '@/screens/onboarding-tasks/NutritionistSessionEducation';
import { OnboardingTasksV2 } from '@/screens/onboarding-tasks/OnboardingTasksV2';
import { OnboardingVideoCompleteTask } from '@/screens/onboarding-tasks/OnboardingVideoCompleteTask';
import { OnboardingVideoCoreTask } from '@/screens/onboarding-tasks/OnboardingVideoCoreTask';
import { ProgramsOrientation } from '@/screens/onboarding-tasks/ProgramsOrientation';
import { PushNotificationsV2 } from '@/screens/onboarding-tasks/PushNotificationsV2';
import { ScheduleLabWork } from '@/screens/onboarding-tasks/ScheduleLabWork';
import { YourJourneyEducation } from '@/screens/onboarding-tasks/YourJourneyEducation';

import { ConnectAiAssistantV2 } from './ConnectAiAssistantStack';
import { DemographicsV2Navigator } from './DemographicsV2Navigator';
import { HealthHistoryGoalsNavigator } from './HealthHistoryGoalsNavigator';
import type { RouteList } from './RouteList';
import { SupplementCheckInsV2Navigator } from './SupplementCheckInsV2Navigator';

const ownHeader = { headerShown: false };

/** The set-up tasks of a new member. A task shows once its screen is listed here. */
export const onboardingTaskRoutes: RouteList<OnboardingTaskRoutes> = [
  { name: 'OnboardingTasksV2', getComponent: () => OnboardingTasksV2, options: ownHeader },
  { name: 'ChallengeProgramIntro', getComponent: () => ChallengeProgramIntro, options: ownHeader },
  { name: 'DemographicsV2', getComponent: () => DemographicsV2Navigator, options: ownHeader },
  { name: 'HealthHistoryGoals', getComponent: () => HealthHistoryGoalsNavigator, options: ownHeader },
  { name: 'ProgramsOrientation', getComponent: () => ProgramsOrientation, options: ownHeader },
  { name: 'FoodLogEducation', getComponent: () => FoodLogEducation, options: ownHeader },
  { name: 'LearnTheBasicsEducation', getComponent: () => LearnTheBasicsEducation, options: ownHeader },
  { name: 'YourJourneyEducation', getComponent: () => YourJourneyEducation, options: ownHeader },
  { name: 'ConciergeSupport', getComponent: () => ConciergeSupport, options: ownHeader },
  { name: 'BiosensorSetup', getComponent: () => BiosensorSetup, options: ownHeader },
  {
    name: 'NutritionistSessionEducation',
    getComponent: () => NutritionistSessionEducation,
    options: ownHeader,
  },
  { name: 'LabWorkOptional', getComponent: () => LabWorkOptional, options: ownHeader },
  { name: 'ScheduleLabWork', getComponent: () => ScheduleLabWork, options: ownHeader },
  { name: 'ChallengeLabWork', getComponent: () => ChallengeLabWork, options: ownHeader },
  { name: 'OnboardingVideoCoreTask', getComponent: () => OnboardingVideoCoreTask, options: ownHeader },
  {
    name: 'OnboardingVideoCompleteTask',
    getComponent: () => OnboardingVideoCompleteTask,
    options: ownHeader,
  },
  { name: 'ChallengePreparationV2', getComponent: () => ChallengePreparationV2, options: ownHeader },
  { name: 'ConnectAiAssistantV2', getComponent: () => ConnectAiAssistantV2, options: ownHeader },
  { name: 'SupplementCheckInsV2', getComponent: () => SupplementCheckInsV2Navigator, options: ownHeader },
  {
    name: 'DisclaimerV2',
    getComponent: () => DisclaimerV2,
    options: { ...ownHeader, gestureEnabled: false, presentation: 'fullScreenModal' },
  },
  { name: 'PushNotificationsV2', getComponent: () => PushNotificationsV2, options: ownHeader },
  { name: 'HealthPermissionV2', getComponent: () => HealthPermissionV2, options: ownHeader },
];
