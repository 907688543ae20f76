import { cortisolLesson } from './varnek-exercise-lifestyle/cortisolLesson';
import { exerciseGlucoseLesson } from './varnek-exercise-lifestyle/exerciseGlucoseLesson';
import { lifestyleChoicesAndImpactOnMetabolicHealthLesson } from './varnek-exercise-lifestyle/lifestyleChoicesAndImpactOnMetabolicHealthLesson';
import { saunasMetabolicBenefitsLesson } from './varnek-exercise-lifestyle/saunasMetabolicBenefitsLesson';
import { sleepLesson } from './varnek-exercise-lifestyle/sleepLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekExerciseLifestyle = articlesOf('varnek-exercise-lifestyle', [
  cortisolLesson,
  exerciseGlucoseLesson,
  lifestyleChoicesAndImpactOnMetabolicHealthLesson,
  saunasMetabolicBenefitsLesson,
  sleepLesson,
]);
