import { metabolicHealthLesson } from './varnek-metabolic-health/metabolicHealthLesson';
import { metabolismLesson } from './varnek-metabolic-health/metabolismLesson';
import { seeingChangesInMetabolicHealthLesson } from './varnek-metabolic-health/seeingChangesInMetabolicHealthLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekMetabolicHealth = articlesOf('varnek-metabolic-health', [
  metabolicHealthLesson,
  metabolismLesson,
  seeingChangesInMetabolicHealthLesson,
]);
