import { canIGetMyBiosensorWet } from './sensor-101/canIGetMyBiosensorWet';
import { canIManuallyCalibrateStelo } from './sensor-101/canIManuallyCalibrateStelo';
import { canIUseBiosensorsForEnduranceSports } from './sensor-101/canIUseBiosensorsForEnduranceSports';
import { doesSteloBiosensorReadGlucoseInMyBlood } from './sensor-101/doesSteloBiosensorReadGlucoseInMyBlood';
import { doINeedAPrescription } from './sensor-101/doINeedAPrescription';
import { howDoIApplyASteloBiosensor } from './sensor-101/howDoIApplyASteloBiosensor';
import { howIsASteloDifferentFromFingerPrick } from './sensor-101/howIsASteloDifferentFromFingerPrick';
import { howLongDoIWearSteloOrDoesItLast } from './sensor-101/howLongDoIWearSteloOrDoesItLast';
import { howToConnectSteloToTidera } from './sensor-101/howToConnectSteloToTidera';
import { howToRemoveYourSteloBiosensor } from './sensor-101/howToRemoveYourSteloBiosensor';
import { howToReportAnIssueWithStelo } from './sensor-101/howToReportAnIssueWithStelo';
import { steloAccuracy } from './sensor-101/steloAccuracy';
import { whatDoesTideraTellMeThatBiosensorsDont } from './sensor-101/whatDoesTideraTellMeThatBiosensorsDont';
import { whatIsNormalGlucose } from './sensor-101/whatIsNormalGlucose';
import { whatIsSteloAndNeedleDetails } from './sensor-101/whatIsSteloAndNeedleDetails';
import { whyUseASteloBiosensorAndHowCanItHelpMe } from './sensor-101/whyUseASteloBiosensorAndHowCanItHelpMe';
import { articlesOf } from './writing/articlesOf';

/** Questions on the glucose sensor. */
export const sensor101 = articlesOf('sensor-101', [
  canIGetMyBiosensorWet,
  canIManuallyCalibrateStelo,
  canIUseBiosensorsForEnduranceSports,
  doINeedAPrescription,
  doesSteloBiosensorReadGlucoseInMyBlood,
  howDoIApplyASteloBiosensor,
  howIsASteloDifferentFromFingerPrick,
  howLongDoIWearSteloOrDoesItLast,
  howToConnectSteloToTidera,
  howToRemoveYourSteloBiosensor,
  howToReportAnIssueWithStelo,
  steloAccuracy,
  whatDoesTideraTellMeThatBiosensorsDont,
  whatIsNormalGlucose,
  whatIsSteloAndNeedleDetails,
  whyUseASteloBiosensorAndHowCanItHelpMe,
]);
