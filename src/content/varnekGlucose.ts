import { fastingGlucoseLesson } from './varnek-glucose/fastingGlucoseLesson';
import { glucoseCirculationLesson } from './varnek-glucose/glucoseCirculationLesson';
import { glucoseLesson } from './varnek-glucose/glucoseLesson';
import { glucoseLevelGuidanceLesson } from './varnek-glucose/glucoseLevelGuidanceLesson';
import { glucoseMonitorsMetabolicDysfunctionLesson } from './varnek-glucose/glucoseMonitorsMetabolicDysfunctionLesson';
import { glucoseSpikeFrequencyLesson } from './varnek-glucose/glucoseSpikeFrequencyLesson';
import { glucoseSpikeShapeDurationLesson } from './varnek-glucose/glucoseSpikeShapeDurationLesson';
import { glucoseSpikesLesson } from './varnek-glucose/glucoseSpikesLesson';
import { glucoseVariabilityLesson } from './varnek-glucose/glucoseVariabilityLesson';
import { hormoneResponseToGlucoseSpikesLesson } from './varnek-glucose/hormoneResponseToGlucoseSpikesLesson';
import { hyperglycemiaHypoglycemiaLesson } from './varnek-glucose/hyperglycemiaHypoglycemiaLesson';
import { mealConsumptionMetabolicHealthLesson } from './varnek-glucose/mealConsumptionMetabolicHealthLesson';
import { mealTimingGlucoseVariabilityLesson } from './varnek-glucose/mealTimingGlucoseVariabilityLesson';
import { mitigatingGlucoseSpikesLesson } from './varnek-glucose/mitigatingGlucoseSpikesLesson';
import { articlesOf } from './writing/articlesOf';

/** Short film lessons. */
export const varnekGlucose = articlesOf('varnek-glucose', [
  fastingGlucoseLesson,
  glucoseCirculationLesson,
  glucoseLevelGuidanceLesson,
  glucoseMonitorsMetabolicDysfunctionLesson,
  glucoseSpikeFrequencyLesson,
  glucoseSpikeShapeDurationLesson,
  glucoseSpikesLesson,
  glucoseVariabilityLesson,
  glucoseLesson,
  hormoneResponseToGlucoseSpikesLesson,
  hyperglycemiaHypoglycemiaLesson,
  mealConsumptionMetabolicHealthLesson,
  mealTimingGlucoseVariabilityLesson,
  mitigatingGlucoseSpikesLesson,
]);
