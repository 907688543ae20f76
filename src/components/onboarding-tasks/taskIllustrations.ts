/*
 * Maps task types to pictures bundled with the app. The images are static imports, so the bundler
 * packs them at build time and each one arrives here as a numeric asset id that an Image takes as
 * its source. OnboardingTaskIllustration reads the table through the getter and renders nothing
 * when the answer is undefined.
 */
import { OnboardingTaskType } from '@/data/gql/enums';
import aboutYou from '@/images/onboarding-tasks/about-you-digital-twin.png';
import aiAssistantChat from '@/images/onboarding-tasks/ai-assistant-chat.png';
import appleNotification from '@/images/onboarding-tasks/apple-notification.png';
import connectGlucoseCurve from '@/images/onboarding-tasks/connect-glucose-curve.png';
import finishLine from '@/images/onboarding-tasks/finish-line.png';
import firstMeal from '@/images/onboarding-tasks/first-meal.png';
import healthData from '@/images/onboarding-tasks/health-data.png';
import labworkBaseline from '@/images/onboarding-tasks/labwork-baseline.png';
import learnBasics from '@/images/onboarding-tasks/learn-basics.png';
import myProgramCalendar from '@/images/onboarding-tasks/my-program-calendar.png';
import programsOrientation from '@/images/onboarding-tasks/programs-orientation.png';
import welcomeCompass from '@/images/onboarding-tasks/welcome-compass.png';

/**
 * The optional keys let a task type go without a picture, so a type added to the enum compiles
 * without an entry and simply has none. A key that is not in the enum is rejected.
 */
const TASK_ILLUSTRATIONS: { [Type in OnboardingTaskType]?: number } = {
  [OnboardingTaskType.Welcome]: welcomeCompass,
  [OnboardingTaskType.PersonalDetails]: aboutYou,
  [OnboardingTaskType.ProgramsOrientation]: programsOrientation,
  [OnboardingTaskType.BiosensorSetup]: connectGlucoseCurve,
  [OnboardingTaskType.LabWorkOptional]: labworkBaseline,
  [OnboardingTaskType.ConfigureProgram]: myProgramCalendar,
  [OnboardingTaskType.EnableNotifications]: appleNotification,
  [OnboardingTaskType.ConnectHealthData]: healthData,
  [OnboardingTaskType.LogFirstMeal]: firstMeal,
  [OnboardingTaskType.LearnTheBasics]: learnBasics,
  [OnboardingTaskType.OnboardingComplete]: finishLine,
  [OnboardingTaskType.ConnectAiAssistant]: aiAssistantChat,
};

/** The built-in picture of a task. Some have none. */
export const getTaskIllustration = (type: OnboardingTaskType): number | undefined => TASK_ILLUSTRATIONS[type];
