import { fructoseExplained } from './glucose-basics/fructoseExplained';
import { metabolicBasicsHowDoesExerciseAffectGlucose } from './glucose-basics/metabolicBasicsHowDoesExerciseAffectGlucose';
import { metabolicBasicsWhatCanCauseAGlucoseSpike } from './glucose-basics/metabolicBasicsWhatCanCauseAGlucoseSpike';
import { metabolicBasicsWhatIsGlucose } from './glucose-basics/metabolicBasicsWhatIsGlucose';
import { metabolicBasicsWhatIsInsulinResistance } from './glucose-basics/metabolicBasicsWhatIsInsulinResistance';
import { otherKeyMarkersApob } from './glucose-basics/otherKeyMarkersApob';
import { otherKeyMarkersTriglycerides } from './glucose-basics/otherKeyMarkersTriglycerides';
import { otherKeyMarkersUricAcid } from './glucose-basics/otherKeyMarkersUricAcid';
import { qualitySleep } from './glucose-basics/qualitySleep';
import { sameMealDifferentResponse } from './glucose-basics/sameMealDifferentResponse';
import { stressAndGlucose } from './glucose-basics/stressAndGlucose';
import { whatAreNetCarbsAndWhyYouShouldCare } from './glucose-basics/whatAreNetCarbsAndWhyYouShouldCare';
import { whatIsAGlucoseSpike } from './glucose-basics/whatIsAGlucoseSpike';
import { whatIsMetabolicHealth } from './glucose-basics/whatIsMetabolicHealth';
import { whatIsNormalGlucose101 } from './glucose-basics/whatIsNormalGlucose101';
import { whenCaloriesMatter } from './glucose-basics/whenCaloriesMatter';
import { articlesOf } from './writing/articlesOf';

/** What glucose is, and what moves it. */
export const metabolicHealthAndGlucoseBasics = articlesOf('metabolic-health-and-glucose-basics', [
  fructoseExplained,
  metabolicBasicsHowDoesExerciseAffectGlucose,
  metabolicBasicsWhatCanCauseAGlucoseSpike,
  metabolicBasicsWhatIsGlucose,
  metabolicBasicsWhatIsInsulinResistance,
  otherKeyMarkersApob,
  otherKeyMarkersTriglycerides,
  otherKeyMarkersUricAcid,
  qualitySleep,
  sameMealDifferentResponse,
  stressAndGlucose,
  whatAreNetCarbsAndWhyYouShouldCare,
  whatIsAGlucoseSpike,
  whatIsMetabolicHealth,
  whatIsNormalGlucose101,
  whenCaloriesMatter,
]);
