import type { SupportedTargetMetricType } from '@/data/gql/enums';

/** One habit that a coach recommends, with its target where she gives one. */
export interface CoachHabitRecommendation {
  metricType: SupportedTargetMetricType;
  recommendedTargetValue?: number;
}

/** The coach behind a recommendation. */
export interface Recommender {
  name: string;
  title?: string;
}
