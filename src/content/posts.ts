import { breakfastWithoutACrash } from './posts/breakfastWithoutACrash';
import { cholesterolBeyondLdl } from './posts/cholesterolBeyondLdl';
import { fiveMinutesOfCalm } from './posts/fiveMinutesOfCalm';
import { fructoseAndYourLiver } from './posts/fructoseAndYourLiver';
import { inflammationTest } from './posts/inflammationTest';
import { readALabel } from './posts/readALabel';
import { sleepAndHunger } from './posts/sleepAndHunger';
import { startSmall } from './posts/startSmall';
import { strengthAndInsulin } from './posts/strengthAndInsulin';
import { walkAfterMeals } from './posts/walkAfterMeals';
import { whatHba1cMeans } from './posts/whatHba1cMeans';
import { whatYourSpikesTell } from './posts/whatYourSpikesTell';
import { whatToEatBeforeAWorkout } from './posts/whatToEatBeforeAWorkout';
import { whyWorkoutsRaiseGlucose } from './posts/whyWorkoutsRaiseGlucose';
import { stepsThroughTheDay } from './posts/stepsThroughTheDay';
import { strengthAfterFifty } from './posts/strengthAfterFifty';
import { proteinAtBreakfast } from './posts/proteinAtBreakfast';
import { fiberWithoutTheBloat } from './posts/fiberWithoutTheBloat';
import { theOrderOfYourPlate } from './posts/theOrderOfYourPlate';
import { smartSnacksForTheAfternoon } from './posts/smartSnacksForTheAfternoon';
import { alcoholAndGlucose } from './posts/alcoholAndGlucose';
import { oatsOrEggs } from './posts/oatsOrEggs';
import { fatsWorthKeeping } from './posts/fatsWorthKeeping';
import { hiddenSugarNames } from './posts/hiddenSugarNames';
import { ferritinAndEnergy } from './posts/ferritinAndEnergy';
import { apobExplained } from './posts/apobExplained';
import { fastingInsulin } from './posts/fastingInsulin';
import { prepareForABloodDraw } from './posts/prepareForABloodDraw';
import { thyroidAndMetabolism } from './posts/thyroidAndMetabolism';
import { lateDinners } from './posts/lateDinners';
import { caffeineAndTheMorning } from './posts/caffeineAndTheMorning';
import { aShortWindDown } from './posts/aShortWindDown';
import { stressYouCanSee } from './posts/stressYouCanSee';
import { shiftWorkAndMeals } from './posts/shiftWorkAndMeals';
import { insulinResistanceInPlainWords } from './posts/insulinResistanceInPlainWords';
import { metabolicFlexibility } from './posts/metabolicFlexibility';
import { perimenopauseAndGlucose } from './posts/perimenopauseAndGlucose';
import { yourFirstTwoWeeks } from './posts/yourFirstTwoWeeks';
import { normalIsARange } from './posts/normalIsARange';
import { postsOf } from './writing/postsOf';

/** The posts of the blog that the library knows, and their slugs by category. */
export const { posts, categories } = postsOf([
  whatYourSpikesTell,
  walkAfterMeals,
  strengthAndInsulin,
  readALabel,
  fructoseAndYourLiver,
  cholesterolBeyondLdl,
  sleepAndHunger,
  fiveMinutesOfCalm,
  startSmall,
  whatHba1cMeans,
  breakfastWithoutACrash,
  inflammationTest,
  whatToEatBeforeAWorkout,
  whyWorkoutsRaiseGlucose,
  stepsThroughTheDay,
  strengthAfterFifty,
  proteinAtBreakfast,
  fiberWithoutTheBloat,
  theOrderOfYourPlate,
  smartSnacksForTheAfternoon,
  alcoholAndGlucose,
  oatsOrEggs,
  fatsWorthKeeping,
  hiddenSugarNames,
  ferritinAndEnergy,
  apobExplained,
  fastingInsulin,
  prepareForABloodDraw,
  thyroidAndMetabolism,
  lateDinners,
  caffeineAndTheMorning,
  aShortWindDown,
  stressYouCanSee,
  shiftWorkAndMeals,
  insulinResistanceInPlainWords,
  metabolicFlexibility,
  perimenopauseAndGlucose,
  yourFirstTwoWeeks,
  normalIsARange,
]);
