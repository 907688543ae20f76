import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { OnboardingTaskType } from '@/data/gql/enums';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetOnboardingTasks } from './graphql/GetOnboardingTasks';

/** The tasks that this version can show. The backend leaves out all others. */
export const SUPPORTED_ONBOARDING_TASK_TYPES = [
  OnboardingTaskType.Welcome,
  OnboardingTaskType.ChallengeProgramIntro,
  OnboardingTaskType.LabWorkOptional,
  OnboardingTaskType.ScheduleLabWork,
  OnboardingTaskType.ChallengeLabWork,
  OnboardingTaskType.JoinChallenge,
  OnboardingTaskType.SupplementCheckIns,
  OnboardingTaskType.PersonalDetails,
  OnboardingTaskType.HealthHistoryGoals,
  OnboardingTaskType.ProgramsOrientation,
  OnboardingTaskType.BiosensorSetup,
  OnboardingTaskType.OnboardingVideoCore,
  OnboardingTaskType.OnboardingVideoComplete,
  OnboardingTaskType.ConfigureProgram,
  OnboardingTaskType.ChallengePreparation,
  OnboardingTaskType.EnableNotifications,
  OnboardingTaskType.ConnectHealthData,
  OnboardingTaskType.LogFirstMeal,
  OnboardingTaskType.LearnTheBasics,
  OnboardingTaskType.YourJourney,
  OnboardingTaskType.ConciergeSupport,
  OnboardingTaskType.ConnectAiAssistant,
  OnboardingTaskType.NutritionistSession,
  OnboardingTaskType.OnboardingComplete,
];

/** The member's set-up tasks, in the order in which the backend wants them shown. */
export const getOnboardingTasksQuery = tracer.wrap('getOnboardingTasksQuery', async () => {
  const { onboardingTasks } = await graphqlRequestClient.request(GetOnboardingTasks, {
    supportedTaskTypes: SUPPORTED_ONBOARDING_TASK_TYPES,
  });
  return onboardingTasks;
});
