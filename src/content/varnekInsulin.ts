import { insulinCirculationLesson } from './varnek-insulin/insulinCirculationLesson';
import { insulinLesson } from './varnek-insulin/insulinLesson';
import { insulinResistanceLesson } from './varnek-insulin/insulinResistanceLesson';
import { weightLossMetabolicHealthLesson } from './varnek-insulin/weightLossMetabolicHealthLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekInsulin = articlesOf('varnek-insulin', [
  insulinCirculationLesson,
  insulinResistanceLesson,
  insulinLesson,
  weightLossMetabolicHealthLesson,
]);
