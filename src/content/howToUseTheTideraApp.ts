import { accessToGlucoseMonitorsAndLabs } from './how-to-use-the-tidera-app/accessToGlucoseMonitorsAndLabs';
import { aiPoweredFoodLogging } from './how-to-use-the-tidera-app/aiPoweredFoodLogging';
import { canIShareDataWithMyDoctor } from './how-to-use-the-tidera-app/canIShareDataWithMyDoctor';
import { doIOwnMyOwnDataWillItBeShared } from './how-to-use-the-tidera-app/doIOwnMyOwnDataWillItBeShared';
import { habitLoops } from './how-to-use-the-tidera-app/habitLoops';
import { howToCompareTwoZones } from './how-to-use-the-tidera-app/howToCompareTwoZones';
import { howToEnsureYourTideraAccountIsConnectedToAppleHealthOrGoogleFit } from './how-to-use-the-tidera-app/howToEnsureYourTideraAccountIsConnectedToAppleHealthOrGoogleFit';
import { howToImportSleepFromIphoneWithoutASleepTrackingDevice } from './how-to-use-the-tidera-app/howToImportSleepFromIphoneWithoutASleepTrackingDevice';
import { howToLogAndImportActivityAndExercise } from './how-to-use-the-tidera-app/howToLogAndImportActivityAndExercise';
import { howToUseAddMacrosToYourHabitLoops } from './how-to-use-the-tidera-app/howToUseAddMacrosToYourHabitLoops';
import { howToUseAverageGlucose } from './how-to-use-the-tidera-app/howToUseAverageGlucose';
import { howToUseDifferenceBetweenAGlucoseRiseWithinAZoneAndAGlucoseSpike } from './how-to-use-the-tidera-app/howToUseDifferenceBetweenAGlucoseRiseWithinAZoneAndAGlucoseSpike';
import { howToUseExercise } from './how-to-use-the-tidera-app/howToUseExercise';
import { howToUseHowToAddLogs } from './how-to-use-the-tidera-app/howToUseHowToAddLogs';
import { howToUseHowToCompareMultipleZoneScores } from './how-to-use-the-tidera-app/howToUseHowToCompareMultipleZoneScores';
import { howToUseHowToEditAndDeleteLogs } from './how-to-use-the-tidera-app/howToUseHowToEditAndDeleteLogs';
import { howToUseHowToViewMacros } from './how-to-use-the-tidera-app/howToUseHowToViewMacros';
import { howToUseIntroducingZoneScores } from './how-to-use-the-tidera-app/howToUseIntroducingZoneScores';
import { howToUseMacroTrackingOverview } from './how-to-use-the-tidera-app/howToUseMacroTrackingOverview';
import { howToUseMealScore } from './how-to-use-the-tidera-app/howToUseMealScore';
import { howToUseSleep } from './how-to-use-the-tidera-app/howToUseSleep';
import { howToUseSpikes } from './how-to-use-the-tidera-app/howToUseSpikes';
import { howToUseSpikeTime } from './how-to-use-the-tidera-app/howToUseSpikeTime';
import { howToUseStability } from './how-to-use-the-tidera-app/howToUseStability';
import { howToUseSteps } from './how-to-use-the-tidera-app/howToUseSteps';
import { howToUseStrenuousExercise } from './how-to-use-the-tidera-app/howToUseStrenuousExercise';
import { howToUseTheStabilityScoreExplained } from './how-to-use-the-tidera-app/howToUseTheStabilityScoreExplained';
import { howToUseWakingGlucose } from './how-to-use-the-tidera-app/howToUseWakingGlucose';
import { howToUseWeight } from './how-to-use-the-tidera-app/howToUseWeight';
import { macroTracking } from './how-to-use-the-tidera-app/macroTracking';
import { mealLogging } from './how-to-use-the-tidera-app/mealLogging';
import { personalizeYourTideraExperience } from './how-to-use-the-tidera-app/personalizeYourTideraExperience';
import { quickLogging } from './how-to-use-the-tidera-app/quickLogging';
import { subscriptionOptionsForStelo } from './how-to-use-the-tidera-app/subscriptionOptionsForStelo';
import { wakingGlucoseAndHowToImportSleepData } from './how-to-use-the-tidera-app/wakingGlucoseAndHowToImportSleepData';
import { whatIsTidera } from './how-to-use-the-tidera-app/whatIsTidera';
import { articlesOf } from './writing/articlesOf';

/** Guides to this app. */
export const howToUseTheTideraApp = articlesOf('how-to-use-the-tidera-app', [
  accessToGlucoseMonitorsAndLabs,
  aiPoweredFoodLogging,
  canIShareDataWithMyDoctor,
  doIOwnMyOwnDataWillItBeShared,
  habitLoops,
  howToCompareTwoZones,
  howToEnsureYourTideraAccountIsConnectedToAppleHealthOrGoogleFit,
  howToImportSleepFromIphoneWithoutASleepTrackingDevice,
  howToLogAndImportActivityAndExercise,
  howToUseAddMacrosToYourHabitLoops,
  howToUseAverageGlucose,
  howToUseDifferenceBetweenAGlucoseRiseWithinAZoneAndAGlucoseSpike,
  howToUseExercise,
  howToUseHowToAddLogs,
  howToUseHowToCompareMultipleZoneScores,
  howToUseHowToEditAndDeleteLogs,
  howToUseHowToViewMacros,
  howToUseIntroducingZoneScores,
  howToUseMacroTrackingOverview,
  howToUseMealScore,
  howToUseSleep,
  howToUseSpikeTime,
  howToUseSpikes,
  howToUseStability,
  howToUseSteps,
  howToUseStrenuousExercise,
  howToUseTheStabilityScoreExplained,
  howToUseWakingGlucose,
  howToUseWeight,
  macroTracking,
  mealLogging,
  personalizeYourTideraExperience,
  quickLogging,
  subscriptionOptionsForStelo,
  wakingGlucoseAndHowToImportSleepData,
  whatIsTidera,
]);
