import type {
  DailyAggregatedMetric,
  ImportBasalBodyTemperatureInput,
  ImportExerciseInput,
  ImportMenstruationInput,
  ImportMindfulnessInput,
  ImportSleepStagesInput,
  ImportWaterConsumptionInput,
  MetricImport,
} from '@/data/gql/graphql';

/** What one import has read. A kind that could not be read is missing; an empty one is sent. */
export interface HealthData {
  activeEnergyBurned?: DailyAggregatedMetric[];
  basalEnergyBurned?: DailyAggregatedMetric[];
  exercise?: ImportExerciseInput;
  heartRate?: MetricImport[];
  sleep?: ImportSleepStagesInput;
  steps?: MetricImport[];
  height?: MetricImport;
  waterConsumption?: ImportWaterConsumptionInput;
  mindfulness?: ImportMindfulnessInput;
  menstruation?: ImportMenstruationInput;
  basalBodyTemperature?: ImportBasalBodyTemperatureInput;
  stepSum?: DailyAggregatedMetric[];
  waterIntakeSum?: DailyAggregatedMetric[];
  weightAverage?: DailyAggregatedMetric[];
}
