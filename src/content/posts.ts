import { accountabilityPartners } from './posts/accountabilityPartners';
import { aCoolDarkBedroom } from './posts/aCoolDarkBedroom';
import { adolescentsAndInsulin } from './posts/adolescentsAndInsulin';
import { ageAndGlucose } from './posts/ageAndGlucose';
import { aHandfulOfNuts } from './posts/aHandfulOfNuts';
import { alcoholAndGlucose } from './posts/alcoholAndGlucose';
import { alcoholAndSleep } from './posts/alcoholAndSleep';
import { alcoholAndTheHeart } from './posts/alcoholAndTheHeart';
import { anAppleAndItsSkin } from './posts/anAppleAndItsSkin';
import { apobExplained } from './posts/apobExplained';
import { aShortWindDown } from './posts/aShortWindDown';
import { avocadoFacts } from './posts/avocadoFacts';
import { aWalkInTheWoods } from './posts/aWalkInTheWoods';
import { balanceOnOneLeg } from './posts/balanceOnOneLeg';
import { bananasGreenToBrown } from './posts/bananasGreenToBrown';
import { berriesAllYear } from './posts/berriesAllYear';
import { birthControlAndGlucose } from './posts/birthControlAndGlucose';
import { bloodPressureAtHome } from './posts/bloodPressureAtHome';
import { breakfastIdeasSavory } from './posts/breakfastIdeasSavory';
import { breakfastWithoutACrash } from './posts/breakfastWithoutACrash';
import { breathingThatCalms } from './posts/breathingThatCalms';
import { broccoliAndItsCousins } from './posts/broccoliAndItsCousins';
import { caffeineAndTheMorning } from './posts/caffeineAndTheMorning';
import { calciumScoreScan } from './posts/calciumScoreScan';
import { caringForSomeone } from './posts/caringForSomeone';
import { changeYourStory } from './posts/changeYourStory';
import { cheeseHonestly } from './posts/cheeseHonestly';
import { chiaAndFlax } from './posts/chiaAndFlax';
import { chickpeasThreeWays } from './posts/chickpeasThreeWays';
import { cholesterolBeyondLdl } from './posts/cholesterolBeyondLdl';
import { cinnamonClaims } from './posts/cinnamonClaims';
import { coffeeShopMenu } from './posts/coffeeShopMenu';
import { coldRiceTrick } from './posts/coldRiceTrick';
import { completeBloodCount } from './posts/completeBloodCount';
import { cookOnceForAFamily } from './posts/cookOnceForAFamily';
import { cornOnTheCob } from './posts/cornOnTheCob';
import { cortisolMyths } from './posts/cortisolMyths';
import { cPeptideTest } from './posts/cPeptideTest';
import { cravingsAfterDinner } from './posts/cravingsAfterDinner';
import { cycleAndGlucose } from './posts/cycleAndGlucose';
import { cyclingToWork } from './posts/cyclingToWork';
import { cystatinC } from './posts/cystatinC';
import { danceCounts } from './posts/danceCounts';
import { darkChocolateMath } from './posts/darkChocolateMath';
import { datesAsMedicine } from './posts/datesAsMedicine';
import { dawnPhenomenon } from './posts/dawnPhenomenon';
import { deskBreaks } from './posts/deskBreaks';
import { eatingOutWell } from './posts/eatingOutWell';
import { eatSlowly } from './posts/eatSlowly';
import { eggsAndCholesterol } from './posts/eggsAndCholesterol';
import { electrolytesExplained } from './posts/electrolytesExplained';
import { energyCrashAfternoon } from './posts/energyCrashAfternoon';
import { environmentBeatsWillpower } from './posts/environmentBeatsWillpower';
import { exerciseAndLows } from './posts/exerciseAndLows';
import { exerciseInTheHeat } from './posts/exerciseInTheHeat';
import { exerciseSnacks } from './posts/exerciseSnacks';
import { exerciseWhenYouHaveACold } from './posts/exerciseWhenYouHaveACold';
import { exerciseWithBadKnees } from './posts/exerciseWithBadKnees';
import { familyHistory } from './posts/familyHistory';
import { fastingGlucoseMorning } from './posts/fastingGlucoseMorning';
import { fastingInsulin } from './posts/fastingInsulin';
import { fatsWorthKeeping } from './posts/fatsWorthKeeping';
import { fattyLiverBasics } from './posts/fattyLiverBasics';
import { ferritinAndEnergy } from './posts/ferritinAndEnergy';
import { ferritinTooHigh } from './posts/ferritinTooHigh';
import { fiberThirtyADay } from './posts/fiberThirtyADay';
import { fiberWithoutTheBloat } from './posts/fiberWithoutTheBloat';
import { fishTwiceAWeek } from './posts/fishTwiceAWeek';
import { fiveMinutesOfCalm } from './posts/fiveMinutesOfCalm';
import { foodBeforeAnExam } from './posts/foodBeforeAnExam';
import { friendsAreHealth } from './posts/friendsAreHealth';
import { fructoseAndYourLiver } from './posts/fructoseAndYourLiver';
import { gardeningIsExercise } from './posts/gardeningIsExercise';
import { gestationalDiabetesAfterwards } from './posts/gestationalDiabetesAfterwards';
import { ggtAQuietSignal } from './posts/ggtAQuietSignal';
import { glp1HowItWorks } from './posts/glp1HowItWorks';
import { glucoseAndSkin } from './posts/glucoseAndSkin';
import { grapesMangoPineapple } from './posts/grapesMangoPineapple';
import { grayDays } from './posts/grayDays';
import { gripStrength } from './posts/gripStrength';
import { growthAfterForty } from './posts/growthAfterForty';
import { gutBacteriaAndGlucose } from './posts/gutBacteriaAndGlucose';
import { habitsForParentsOfNewborns } from './posts/habitsForParentsOfNewborns';
import { habitsOnVacation } from './posts/habitsOnVacation';
import { hdlIsComplicated } from './posts/hdlIsComplicated';
import { healthyCarbsExist } from './posts/healthyCarbsExist';
import { healthyWeightAndInsulin } from './posts/healthyWeightAndInsulin';
import { heartAndTeeth } from './posts/heartAndTeeth';
import { heartAttackSignsWomen } from './posts/heartAttackSignsWomen';
import { heartRateVariability } from './posts/heartRateVariability';
import { hiddenSugarNames } from './posts/hiddenSugarNames';
import { hiitWithoutInjury } from './posts/hiitWithoutInjury';
import { holidaysWithASensor } from './posts/holidaysWithASensor';
import { homaIrExplained } from './posts/homaIrExplained';
import { homeBloodTests } from './posts/homeBloodTests';
import { homocysteineLevels } from './posts/homocysteineLevels';
import { honeyAndMaple } from './posts/honeyAndMaple';
import { hormonesInMenOverFifty } from './posts/hormonesInMenOverFifty';
import { hotFlashesAndGlucose } from './posts/hotFlashesAndGlucose';
import { howManySteps } from './posts/howManySteps';
import { howMuchSleep } from './posts/howMuchSleep';
import { howMuchSugarIsTooMuch } from './posts/howMuchSugarIsTooMuch';
import { hungerOrHabit } from './posts/hungerOrHabit';
import { iceCreamSurprise } from './posts/iceCreamSurprise';
import { inflammationAndFood } from './posts/inflammationAndFood';
import { inflammationTest } from './posts/inflammationTest';
import { insulinResistanceInPlainWords } from './posts/insulinResistanceInPlainWords';
import { intermittentFastingBasics } from './posts/intermittentFastingBasics';
import { kidneyTests } from './posts/kidneyTests';
import { kidsAndMovement } from './posts/kidsAndMovement';
import { kimchiAndKraut } from './posts/kimchiAndKraut';
import { knowYourHeartRisk } from './posts/knowYourHeartRisk';
import { labRangesAndOptimal } from './posts/labRangesAndOptimal';
import { labResultsAndPanic } from './posts/labResultsAndPanic';
import { lateDinners } from './posts/lateDinners';
import { laughingHelps } from './posts/laughingHelps';
import { ldlAndSaturatedFat } from './posts/ldlAndSaturatedFat';
import { leafyGreensMadeEasy } from './posts/leafyGreensMadeEasy';
import { lentilsForBeginners } from './posts/lentilsForBeginners';
import { leptinAndGhrelin } from './posts/leptinAndGhrelin';
import { liftingForBeginners } from './posts/liftingForBeginners';
import { liverEnzymes } from './posts/liverEnzymes';
import { lowCarbFairly } from './posts/lowCarbFairly';
import { lowGlucoseWithoutDiabetes } from './posts/lowGlucoseWithoutDiabetes';
import { lpAOnceInALifetime } from './posts/lpAOnceInALifetime';
import { magnesiumInFood } from './posts/magnesiumInFood';
import { mealPrepInAnHour } from './posts/mealPrepInAnHour';
import { mealTimingEarly } from './posts/mealTimingEarly';
import { medicinesThatRaiseGlucose } from './posts/medicinesThatRaiseGlucose';
import { meditationForSkeptics } from './posts/meditationForSkeptics';
import { melatoninHowMuch } from './posts/melatoninHowMuch';
import { menopauseWeight } from './posts/menopauseWeight';
import { metabolicFlexibility } from './posts/metabolicFlexibility';
import { metabolicSyndromeFiveSigns } from './posts/metabolicSyndromeFiveSigns';
import { metforminFacts } from './posts/metforminFacts';
import { morningOrEveningWorkout } from './posts/morningOrEveningWorkout';
import { muscleAsASponge } from './posts/muscleAsASponge';
import { mushroomsAndUmami } from './posts/mushroomsAndUmami';
import { napsDoneRight } from './posts/napsDoneRight';
import { normalIsARange } from './posts/normalIsARange';
import { oatsAndCholesterol } from './posts/oatsAndCholesterol';
import { oatsOrEggs } from './posts/oatsOrEggs';
import { oliveOilQuestions } from './posts/oliveOilQuestions';
import { omega3Index } from './posts/omega3Index';
import { oneChangeAtATime } from './posts/oneChangeAtATime';
import { pastaAlDente } from './posts/pastaAlDente';
import { pcosAndInsulin } from './posts/pcosAndInsulin';
import { peanutButterLabels } from './posts/peanutButterLabels';
import { perimenopauseAndGlucose } from './posts/perimenopauseAndGlucose';
import { pizzaNight } from './posts/pizzaNight';
import { plainYogurtPlease } from './posts/plainYogurtPlease';
import { plantBasedAndSteady } from './posts/plantBasedAndSteady';
import { plantBurgers } from './posts/plantBurgers';
import { plateauInTraining } from './posts/plateauInTraining';
import { popcornAWholeGrain } from './posts/popcornAWholeGrain';
import { prediabetesReversal } from './posts/prediabetesReversal';
import { prepareForABloodDraw } from './posts/prepareForABloodDraw';
import { proteinAtBreakfast } from './posts/proteinAtBreakfast';
import { proteinBarsDecoded } from './posts/proteinBarsDecoded';
import { proteinThroughTheDay } from './posts/proteinThroughTheDay';
import { quinoaAndFriends } from './posts/quinoaAndFriends';
import { quitSmokingAndMetabolism } from './posts/quitSmokingAndMetabolism';
import { readALabel } from './posts/readALabel';
import { readingNetCarbs } from './posts/readingNetCarbs';
import { resistantStarch } from './posts/resistantStarch';
import { restDays } from './posts/restDays';
import { restingHeartRate } from './posts/restingHeartRate';
import { restThatIsNotSleep } from './posts/restThatIsNotSleep';
import { rewardsThatWork } from './posts/rewardsThatWork';
import { saltAndBloodPressure } from './posts/saltAndBloodPressure';
import { sayNoAtTheParty } from './posts/sayNoAtTheParty';
import { screensAtNight } from './posts/screensAtNight';
import { sensorVsFingerstick } from './posts/sensorVsFingerstick';
import { sevenWaysToLowerBloodPressure } from './posts/sevenWaysToLowerBloodPressure';
import { sexHormoneBindingGlobulin } from './posts/sexHormoneBindingGlobulin';
import { shiftWorkAndMeals } from './posts/shiftWorkAndMeals';
import { shoppingWithAList } from './posts/shoppingWithAList';
import { sleepAndHunger } from './posts/sleepAndHunger';
import { sleepAndInsulin } from './posts/sleepAndInsulin';
import { smartSnacksForTheAfternoon } from './posts/smartSnacksForTheAfternoon';
import { smoothiesThatFill } from './posts/smoothiesThatFill';
import { snacksThatTravel } from './posts/snacksThatTravel';
import { snoringAndApnea } from './posts/snoringAndApnea';
import { softDrinksAndJuice } from './posts/softDrinksAndJuice';
import { soupFirst } from './posts/soupFirst';
import { sourdoughAndOtherBreads } from './posts/sourdoughAndOtherBreads';
import { startSmall } from './posts/startSmall';
import { statinsQuestions } from './posts/statinsQuestions';
import { stepsThroughTheDay } from './posts/stepsThroughTheDay';
import { strengthAfterFifty } from './posts/strengthAfterFifty';
import { strengthAndInsulin } from './posts/strengthAndInsulin';
import { stressEating } from './posts/stressEating';
import { stressHormonesSpike } from './posts/stressHormonesSpike';
import { stressYouCanSee } from './posts/stressYouCanSee';
import { stretchingTruth } from './posts/stretchingTruth';
import { strokeBeFast } from './posts/strokeBeFast';
import { sundayReview } from './posts/sundayReview';
import { supplementsThatPromise } from './posts/supplementsThatPromise';
import { sushiAndGlucose } from './posts/sushiAndGlucose';
import { sweetenersSorted } from './posts/sweetenersSorted';
import { sweetPotatoOrWhite } from './posts/sweetPotatoOrWhite';
import { swimmingForGlucose } from './posts/swimmingForGlucose';
import { tacosCornOrFlour } from './posts/tacosCornOrFlour';
import { teaTime } from './posts/teaTime';
import { testosteroneAndMetabolism } from './posts/testosteroneAndMetabolism';
import { theFirstBiteExperiment } from './posts/theFirstBiteExperiment';
import { theGranolaProblem } from './posts/theGranolaProblem';
import { theMediterraneanPlate } from './posts/theMediterraneanPlate';
import { theOrderOfYourPlate } from './posts/theOrderOfYourPlate';
import { theResetAfterABadWeek } from './posts/theResetAfterABadWeek';
import { theSameBedtime } from './posts/theSameBedtime';
import { theSecondMealEffect } from './posts/theSecondMealEffect';
import { thyroidAndMetabolism } from './posts/thyroidAndMetabolism';
import { thyroidAndWeight } from './posts/thyroidAndWeight';
import { thyroidAntibodies } from './posts/thyroidAntibodies';
import { timeInRange } from './posts/timeInRange';
import { tinyHabitsAfterMeals } from './posts/tinyHabitsAfterMeals';
import { tofuThatTastes } from './posts/tofuThatTastes';
import { trackingWithoutObsession } from './posts/trackingWithoutObsession';
import { trainingOnGlp1 } from './posts/trainingOnGlp1';
import { travelAcrossTimeZones } from './posts/travelAcrossTimeZones';
import { triglyceridesExplained } from './posts/triglyceridesExplained';
import { ultraProcessedFood } from './posts/ultraProcessedFood';
import { uricAcidAndGout } from './posts/uricAcidAndGout';
import { vinegarBeforeDinner } from './posts/vinegarBeforeDinner';
import { vitaminB12Levels } from './posts/vitaminB12Levels';
import { vitaminDTest } from './posts/vitaminDTest';
import { vitaminDWhoNeedsIt } from './posts/vitaminDWhoNeedsIt';
import { vo2MaxAtHome } from './posts/vo2MaxAtHome';
import { waistOverWeight } from './posts/waistOverWeight';
import { wakingAtThree } from './posts/wakingAtThree';
import { walkAfterMeals } from './posts/walkAfterMeals';
import { walkingAfterAHeartAttack } from './posts/walkingAfterAHeartAttack';
import { walkingFaster } from './posts/walkingFaster';
import { warmUpYourMetabolism } from './posts/warmUpYourMetabolism';
import { waterAndBubbles } from './posts/waterAndBubbles';
import { watermelonAndTheIndex } from './posts/watermelonAndTheIndex';
import { weekendWarriors } from './posts/weekendWarriors';
import { whatAHealthyLineLooksLike } from './posts/whatAHealthyLineLooksLike';
import { whatCountsAsABalancedPlate } from './posts/whatCountsAsABalancedPlate';
import { whatHba1cMeans } from './posts/whatHba1cMeans';
import { whatIsInsulin } from './posts/whatIsInsulin';
import { whatToEatBeforeAWorkout } from './posts/whatToEatBeforeAWorkout';
import { whatYourSpikesTell } from './posts/whatYourSpikesTell';
import { whenMotivationLeaves } from './posts/whenMotivationLeaves';
import { whenResultsChange } from './posts/whenResultsChange';
import { whichMilk } from './posts/whichMilk';
import { whyWorkoutsRaiseGlucose } from './posts/whyWorkoutsRaiseGlucose';
import { womenMenGlucose } from './posts/womenMenGlucose';
import { workoutFoodAfter } from './posts/workoutFoodAfter';
import { workStressBoundaries } from './posts/workStressBoundaries';
import { writingItDown } from './posts/writingItDown';
import { yogaAndGlucose } from './posts/yogaAndGlucose';
import { yourDoctorAndYourData } from './posts/yourDoctorAndYourData';
import { yourFirstTwoWeeks } from './posts/yourFirstTwoWeeks';
import { zoneTwoExplained } from './posts/zoneTwoExplained';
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
  whatCountsAsABalancedPlate,
  eatingOutWell,
  fiberThirtyADay,
  ultraProcessedFood,
  sweetenersSorted,
  howMuchSugarIsTooMuch,
  mealPrepInAnHour,
  cookOnceForAFamily,
  intermittentFastingBasics,
  theSecondMealEffect,
  eatSlowly,
  proteinThroughTheDay,
  saltAndBloodPressure,
  theMediterraneanPlate,
  plantBasedAndSteady,
  lowCarbFairly,
  healthyCarbsExist,
  vitaminDWhoNeedsIt,
  magnesiumInFood,
  snacksThatTravel,
  holidaysWithASensor,
  hungerOrHabit,
  resistantStarch,
  mealTimingEarly,
  readingNetCarbs,
  breakfastIdeasSavory,
  cravingsAfterDinner,
  gutBacteriaAndGlucose,
  supplementsThatPromise,
  foodBeforeAnExam,
  shoppingWithAList,
  smoothiesThatFill,
  theFirstBiteExperiment,
  softDrinksAndJuice,
  exerciseSnacks,
  zoneTwoExplained,
  hiitWithoutInjury,
  liftingForBeginners,
  deskBreaks,
  howManySteps,
  walkingFaster,
  muscleAsASponge,
  morningOrEveningWorkout,
  exerciseWithBadKnees,
  restDays,
  exerciseAndLows,
  danceCounts,
  yogaAndGlucose,
  gardeningIsExercise,
  swimmingForGlucose,
  trainingOnGlp1,
  balanceOnOneLeg,
  workoutFoodAfter,
  vo2MaxAtHome,
  exerciseWhenYouHaveACold,
  cyclingToWork,
  stretchingTruth,
  exerciseInTheHeat,
  gripStrength,
  weekendWarriors,
  kidsAndMovement,
  warmUpYourMetabolism,
  plateauInTraining,
  triglyceridesExplained,
  hdlIsComplicated,
  lpAOnceInALifetime,
  kidneyTests,
  liverEnzymes,
  uricAcidAndGout,
  ggtAQuietSignal,
  ferritinTooHigh,
  vitaminB12Levels,
  homocysteineLevels,
  completeBloodCount,
  fastingGlucoseMorning,
  cPeptideTest,
  homaIrExplained,
  testosteroneAndMetabolism,
  omega3Index,
  vitaminDTest,
  whenResultsChange,
  thyroidAntibodies,
  calciumScoreScan,
  labRangesAndOptimal,
  sexHormoneBindingGlobulin,
  electrolytesExplained,
  homeBloodTests,
  cystatinC,
  labResultsAndPanic,
  sleepAndInsulin,
  howMuchSleep,
  theSameBedtime,
  screensAtNight,
  napsDoneRight,
  snoringAndApnea,
  wakingAtThree,
  breathingThatCalms,
  cortisolMyths,
  stressEating,
  aWalkInTheWoods,
  writingItDown,
  travelAcrossTimeZones,
  aCoolDarkBedroom,
  alcoholAndSleep,
  restThatIsNotSleep,
  meditationForSkeptics,
  friendsAreHealth,
  workStressBoundaries,
  heartRateVariability,
  caringForSomeone,
  melatoninHowMuch,
  laughingHelps,
  grayDays,
  whatAHealthyLineLooksLike,
  prediabetesReversal,
  whatIsInsulin,
  waistOverWeight,
  fattyLiverBasics,
  ageAndGlucose,
  familyHistory,
  womenMenGlucose,
  medicinesThatRaiseGlucose,
  metforminFacts,
  glp1HowItWorks,
  glucoseAndSkin,
  timeInRange,
  lowGlucoseWithoutDiabetes,
  metabolicSyndromeFiveSigns,
  sensorVsFingerstick,
  energyCrashAfternoon,
  healthyWeightAndInsulin,
  dawnPhenomenon,
  yourDoctorAndYourData,
  bananasGreenToBrown,
  coldRiceTrick,
  sweetPotatoOrWhite,
  sourdoughAndOtherBreads,
  pastaAlDente,
  lentilsForBeginners,
  chickpeasThreeWays,
  berriesAllYear,
  anAppleAndItsSkin,
  grapesMangoPineapple,
  datesAsMedicine,
  watermelonAndTheIndex,
  plainYogurtPlease,
  whichMilk,
  cheeseHonestly,
  eggsAndCholesterol,
  fishTwiceAWeek,
  tofuThatTastes,
  aHandfulOfNuts,
  peanutButterLabels,
  chiaAndFlax,
  avocadoFacts,
  oliveOilQuestions,
  vinegarBeforeDinner,
  cinnamonClaims,
  honeyAndMaple,
  darkChocolateMath,
  popcornAWholeGrain,
  tacosCornOrFlour,
  quinoaAndFriends,
  theGranolaProblem,
  proteinBarsDecoded,
  sushiAndGlucose,
  pizzaNight,
  soupFirst,
  mushroomsAndUmami,
  leafyGreensMadeEasy,
  broccoliAndItsCousins,
  kimchiAndKraut,
  coffeeShopMenu,
  teaTime,
  plantBurgers,
  waterAndBubbles,
  cornOnTheCob,
  iceCreamSurprise,
  bloodPressureAtHome,
  sevenWaysToLowerBloodPressure,
  restingHeartRate,
  statinsQuestions,
  ldlAndSaturatedFat,
  heartAttackSignsWomen,
  strokeBeFast,
  walkingAfterAHeartAttack,
  oatsAndCholesterol,
  inflammationAndFood,
  alcoholAndTheHeart,
  quitSmokingAndMetabolism,
  heartAndTeeth,
  knowYourHeartRisk,
  cycleAndGlucose,
  pcosAndInsulin,
  menopauseWeight,
  hotFlashesAndGlucose,
  gestationalDiabetesAfterwards,
  thyroidAndWeight,
  birthControlAndGlucose,
  growthAfterForty,
  stressHormonesSpike,
  leptinAndGhrelin,
  hormonesInMenOverFifty,
  adolescentsAndInsulin,
  tinyHabitsAfterMeals,
  environmentBeatsWillpower,
  whenMotivationLeaves,
  oneChangeAtATime,
  trackingWithoutObsession,
  habitsOnVacation,
  accountabilityPartners,
  theResetAfterABadWeek,
  rewardsThatWork,
  sayNoAtTheParty,
  sundayReview,
  habitsForParentsOfNewborns,
  changeYourStory,
]);
