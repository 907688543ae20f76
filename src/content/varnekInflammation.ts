import { inflammationLesson } from './varnek-inflammation/inflammationLesson';
import { inflammatoryResponsesLesson } from './varnek-inflammation/inflammatoryResponsesLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekInflammation = articlesOf('varnek-inflammation', [
  inflammationLesson,
  inflammatoryResponsesLesson,
]);
