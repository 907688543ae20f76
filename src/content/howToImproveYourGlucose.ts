import { activityAfterMeal } from './how-to-improve-your-glucose/activityAfterMeal';
import { addProteinFatAndFiber } from './how-to-improve-your-glucose/addProteinFatAndFiber';
import { eatCarbsLast } from './how-to-improve-your-glucose/eatCarbsLast';
import { eatEarlierInTheDay } from './how-to-improve-your-glucose/eatEarlierInTheDay';
import { exerciseRight } from './how-to-improve-your-glucose/exerciseRight';
import { glucoseConsiderFiberAFriend } from './how-to-improve-your-glucose/glucoseConsiderFiberAFriend';
import { glucoseFriendlyDessertSwaps } from './how-to-improve-your-glucose/glucoseFriendlyDessertSwaps';
import { increasingProteinInTheDiet } from './how-to-improve-your-glucose/increasingProteinInTheDiet';
import { limitSaturatedFat } from './how-to-improve-your-glucose/limitSaturatedFat';
import { lowCarbBreakfastSwaps } from './how-to-improve-your-glucose/lowCarbBreakfastSwaps';
import { mealSubstitutions } from './how-to-improve-your-glucose/mealSubstitutions';
import { prioritizeSleep } from './how-to-improve-your-glucose/prioritizeSleep';
import { prioritizeStressManagement } from './how-to-improve-your-glucose/prioritizeStressManagement';
import { reduceOrEliminateAddedSugar } from './how-to-improve-your-glucose/reduceOrEliminateAddedSugar';
import { reduceRefinedGrains } from './how-to-improve-your-glucose/reduceRefinedGrains';
import { articlesOf } from './writing/articlesOf';

/** What members can do for their glucose. */
export const howToImproveYourGlucose = articlesOf('how-to-improve-your-glucose', [
  activityAfterMeal,
  addProteinFatAndFiber,
  eatCarbsLast,
  eatEarlierInTheDay,
  exerciseRight,
  glucoseConsiderFiberAFriend,
  glucoseFriendlyDessertSwaps,
  increasingProteinInTheDiet,
  limitSaturatedFat,
  lowCarbBreakfastSwaps,
  mealSubstitutions,
  prioritizeSleep,
  prioritizeStressManagement,
  reduceOrEliminateAddedSugar,
  reduceRefinedGrains,
]);
