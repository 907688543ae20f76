import { cholesterolLesson } from './varnek-macronutrients-nutrition/cholesterolLesson';
import { excessFructoseUricAcidAndMetabolicDysfunctionLesson } from './varnek-macronutrients-nutrition/excessFructoseUricAcidAndMetabolicDysfunctionLesson';
import { explainingMacrosCaloriesLesson } from './varnek-macronutrients-nutrition/explainingMacrosCaloriesLesson';
import { fatGlucoseRegulationLesson } from './varnek-macronutrients-nutrition/fatGlucoseRegulationLesson';
import { fatLesson } from './varnek-macronutrients-nutrition/fatLesson';
import { fiberLesson } from './varnek-macronutrients-nutrition/fiberLesson';
import { lowCarbohydrateDietsCholesterolLesson } from './varnek-macronutrients-nutrition/lowCarbohydrateDietsCholesterolLesson';
import { lowCarbohydrateDietsGlucoseLesson } from './varnek-macronutrients-nutrition/lowCarbohydrateDietsGlucoseLesson';
import { proteinLesson } from './varnek-macronutrients-nutrition/proteinLesson';
import { sourcesOfFiberLesson } from './varnek-macronutrients-nutrition/sourcesOfFiberLesson';
import { sugarFructoseSucroseAndGlucoseLesson } from './varnek-macronutrients-nutrition/sugarFructoseSucroseAndGlucoseLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekMacronutrientsNutrition = articlesOf('varnek-macronutrients-nutrition', [
  explainingMacrosCaloriesLesson,
  cholesterolLesson,
  excessFructoseUricAcidAndMetabolicDysfunctionLesson,
  fatGlucoseRegulationLesson,
  fatLesson,
  fiberLesson,
  lowCarbohydrateDietsCholesterolLesson,
  lowCarbohydrateDietsGlucoseLesson,
  proteinLesson,
  sourcesOfFiberLesson,
  sugarFructoseSucroseAndGlucoseLesson,
]);
