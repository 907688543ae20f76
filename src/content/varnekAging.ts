import { agingMetabolicHealthLesson } from './varnek-aging/agingMetabolicHealthLesson';
import { menopauseMetabolicHealthLesson } from './varnek-aging/menopauseMetabolicHealthLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekAging = articlesOf('varnek-aging', [
  agingMetabolicHealthLesson,
  menopauseMetabolicHealthLesson,
]);
