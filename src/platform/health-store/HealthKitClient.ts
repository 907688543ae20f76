export type QuantityType =
  | 'HKQuantityTypeIdentifierActiveEnergyBurned'
  | 'HKQuantityTypeIdentifierBasalBodyTemperature'
  | 'HKQuantityTypeIdentifierBasalEnergyBurned'
  | 'HKQuantityTypeIdentifierBloodGlucose'
  | 'HKQuantityTypeIdentifierBodyMass'
  | 'HKQuantityTypeIdentifierDietaryWater'
  | 'HKQuantityTypeIdentifierHeartRate'
  | 'HKQuantityTypeIdentifierHeight'
  | 'HKQuantityTypeIdentifierStepCount';
type CategoryType =
  | 'HKCategoryTypeIdentifierMenstrualFlow'
  | 'HKCategoryTypeIdentifierMindfulSession'
  | 'HKCategoryTypeIdentifierSleepAnalysis';
export type HealthKitType = QuantityType | CategoryType | 'HKWorkoutTypeIdentifier';

export interface HealthKitSample {
  uuid: string;
  startDate: Date;
  endDate: Date;
  /** What has recorded it, as far as that is known. */
  sourceRevision?: { productType?: string };
}
export type QuantitySample = HealthKitSample & { quantity: number };
export type CategorySample = HealthKitSample & { value: number };
/** `activityType` is HealthKit's own name of it, such as "running". */
export type WorkoutSample = HealthKitSample & { activityType: string };

/** What was not asked for, or has no samples, is missing. */
export interface HealthKitStatistics {
  startDate?: Date;
  averageQuantity?: number;
  maximumQuantity?: number;
  minimumQuantity?: number;
  sumQuantity?: number;
}
type StatisticsOption = 'discreteAverage' | 'discreteMax' | 'discreteMin' | 'cumulativeSum';

export interface HealthKitClient {
  /** Whether the request went through, not what the member has allowed. */
  requestAuthorization: (types: HealthKitType[]) => Promise<boolean>;
  getRequestStatus: (types: HealthKitType[]) => Promise<'shouldRequest' | 'unnecessary' | 'unknown'>;
  isHealthDataAvailable: () => Promise<boolean>;
  /** False while the phone is locked. */
  isProtectedDataAvailable: () => Promise<boolean>;
  readQuantities: (type: QuantityType, unit: string, from: Date, to: Date) => Promise<QuantitySample[]>;
  readNewestQuantity: (type: QuantityType, unit: string) => Promise<QuantitySample | null>;
  readStatistics: (
    type: QuantityType,
    options: StatisticsOption[],
    unit: string,
    from: Date,
    to: Date,
  ) => Promise<HealthKitStatistics>;
  /** One for each day, the first beginning at `from`. */
  readStatisticsByDay: (
    type: QuantityType,
    options: StatisticsOption[],
    unit: string,
    from: Date,
    to: Date,
  ) => Promise<HealthKitStatistics[]>;
  readCategories: (type: CategoryType, from: Date, to: Date) => Promise<CategorySample[]>;
  /** Newest first. */
  readWorkouts: (from: Date, to: Date) => Promise<WorkoutSample[]>;
  /** The apps and devices that have written such samples. */
  readSources: (type: QuantityType) => Promise<{ name: string; bundleIdentifier: string }[]>;
}
