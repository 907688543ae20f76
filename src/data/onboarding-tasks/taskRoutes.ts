import { OnboardingTaskType } from '@/data/gql/enums';
import type { RootRoutes } from '@/navigation/core/routes';

/** The screen on which each set-up task is done, in the order of the tasks. Null where there is nothing to do. */
export const taskRoutes: { [Type in OnboardingTaskType]: keyof RootRoutes | null } = {
  [OnboardingTaskType.Welcome]: null,
  [OnboardingTaskType.ChallengeProgramIntro]: 'ChallengeProgramIntro',
  [OnboardingTaskType.LabWorkOptional]: 'LabWorkOptional',
  [OnboardingTaskType.ScheduleLabWork]: 'ScheduleLabWork',
  [OnboardingTaskType.ChallengeLabWork]: 'ChallengeLabWork',
  [OnboardingTaskType.JoinChallenge]: 'JoinChallenge',
  [OnboardingTaskType.SupplementCheckIns]: 'SupplementCheckInsV2',
  [OnboardingTaskType.PersonalDetails]: 'DemographicsV2',
  [OnboardingTaskType.HealthHistoryGoals]: 'HealthHistoryGoals',
  [OnboardingTaskType.ProgramsOrientation]: 'ProgramsOrientation',
  [OnboardingTaskType.BiosensorSetup]: 'BiosensorSetup',
  [OnboardingTaskType.OnboardingVideoCore]: 'OnboardingVideoCoreTask',
  [OnboardingTaskType.OnboardingVideoComplete]: 'OnboardingVideoCompleteTask',
  [OnboardingTaskType.ConfigureProgram]: 'ProgramFlowModal',
  [OnboardingTaskType.ChallengePreparation]: 'ChallengePreparationV2',
  [OnboardingTaskType.EnableNotifications]: 'PushNotificationsV2',
  [OnboardingTaskType.ConnectHealthData]: 'HealthPermissionV2',
  [OnboardingTaskType.LogFirstMeal]: 'FoodLogEducation',
  [OnboardingTaskType.LearnTheBasics]: 'LearnTheBasicsEducation',
  [OnboardingTaskType.YourJourney]: 'YourJourneyEducation',
  [OnboardingTaskType.ConciergeSupport]: 'ConciergeSupport',
  [OnboardingTaskType.ConnectAiAssistant]: 'ConnectAiAssistantV2',
  [OnboardingTaskType.NutritionistSession]: 'NutritionistSessionEducation',
  [OnboardingTaskType.OnboardingComplete]: null,
};

/** The tasks that this version can show. The backend leaves out all others. */
export const SUPPORTED_TASK_TYPES = Object.keys(taskRoutes) as OnboardingTaskType[];
