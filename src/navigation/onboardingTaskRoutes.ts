import type { OnboardingTaskRoutes } from '@/navigation/core/routes';
import { ChallengeProgramIntro } from '@/screens/onboarding-tasks/ChallengeProgramIntro';
import { ConciergeSupport } from '@/screens/onboarding-tasks/ConciergeSupport';
import { DisclaimerV2 } from '@/screens/onboarding-tasks/DisclaimerV2';
import { FoodLogEducation } from '@/screens/onboarding-tasks/FoodLogEducation';
import { LearnTheBasicsEducation } from '@/screens/onboarding-tasks/LearnTheBasicsEducation';
import { OnboardingTasksV2 } from '@/screens/onboarding-tasks/OnboardingTasksV2';
import { ProgramsOrientation } from '@/screens/onboarding-tasks/ProgramsOrientation';
import { PushNotificationsV2 } from '@/screens/onboarding-tasks/PushNotificationsV2';
import { YourJourneyEducation } from '@/screens/onboarding-tasks/YourJourneyEducation';

import type { RouteList } from './RouteList';

const ownHeader = { headerShown: false };

/** The set-up tasks of a new member. A task shows once its screen is listed here. */
export const onboardingTaskRoutes: RouteList<OnboardingTaskRoutes> = [
  { name: 'OnboardingTasksV2', getComponent: () => OnboardingTasksV2, options: ownHeader },
  { name: 'ChallengeProgramIntro', getComponent: () => ChallengeProgramIntro, options: ownHeader },
  { name: 'ProgramsOrientation', getComponent: () => ProgramsOrientation, options: ownHeader },
  { name: 'FoodLogEducation', getComponent: () => FoodLogEducation, options: ownHeader },
  { name: 'LearnTheBasicsEducation', getComponent: () => LearnTheBasicsEducation, options: ownHeader },
  { name: 'YourJourneyEducation', getComponent: () => YourJourneyEducation, options: ownHeader },
  { name: 'ConciergeSupport', getComponent: () => ConciergeSupport, options: ownHeader },
  {
    name: 'DisclaimerV2',
    getComponent: () => DisclaimerV2,
    options: { ...ownHeader, gestureEnabled: false, presentation: 'fullScreenModal' },
  },
  { name: 'PushNotificationsV2', getComponent: () => PushNotificationsV2 },
];
