// What the app calls of the two packages, as exactly as it needs. Their own types leave out that a total can be missing.

declare module 'react-native-health-connect' {
  type Client = import('./HealthConnectClient').HealthConnectClient;

  export const ExerciseType: Record<string, number>;
  export const initialize: Client['initialize'];
  export const requestPermission: Client['requestPermission'];
  export const getGrantedPermissions: Client['getGrantedPermissions'];
  export const openHealthConnectSettings: Client['openHealthConnectSettings'];
  export const readRecords: Client['readRecords'];
  export const aggregateRecord: Client['aggregateRecord'];
  export const aggregateGroupByDuration: Client['aggregateGroupByDuration'];
}

declare module '@kingstinct/react-native-healthkit' {
  type QuantityType = import('./HealthKitClient').QuantityType;
  type CategoryType = import('./HealthKitClient').CategoryType;
  type HealthKitType = import('./HealthKitClient').HealthKitType;
  type StatisticsOption = import('./HealthKitClient').StatisticsOption;
  type HealthKitSample = import('./HealthKitClient').HealthKitSample;

  interface Filter {
    date: { startDate: Date; endDate: Date };
  }
  interface Samples {
    filter?: Filter;
    limit: number;
    ascending: boolean;
  }
  interface Quantity {
    quantity: number;
  }
  interface Statistics {
    startDate?: Date;
    averageQuantity?: Quantity;
    maximumQuantity?: Quantity;
    minimumQuantity?: Quantity;
    sumQuantity?: Quantity;
  }
  interface Proxy<Value> {
    toJSON: () => Value;
  }
  type Workout = HealthKitSample & { workoutActivityType: number };

  export const WorkoutActivityType: Record<number, string>;
  export function requestAuthorization(types: { toRead: HealthKitType[] }): Promise<boolean>;
  export function getRequestStatusForAuthorization(types: { toRead: HealthKitType[] }): Promise<number>;
  export function isHealthDataAvailableAsync(): Promise<boolean>;
  export function isProtectedDataAvailableAsync(): Promise<boolean>;
  export function queryQuantitySamples(
    type: QuantityType,
    options: Samples & { unit: string },
  ): Promise<readonly (HealthKitSample & Quantity)[]>;
  export function queryCategorySamples(
    type: CategoryType,
    options: Samples,
  ): Promise<readonly (HealthKitSample & { value: number })[]>;
  export function queryWorkoutSamples(options: Samples): Promise<readonly (Workout & Proxy<Workout>)[]>;
  export function querySources(
    type: QuantityType,
  ): Promise<readonly Proxy<{ name: string; bundleIdentifier: string }>[]>;
  export function queryStatisticsForQuantity(
    type: QuantityType,
    options: StatisticsOption[],
    filter: { filter: Filter; unit: string },
  ): Promise<Statistics>;
  export function queryStatisticsCollectionForQuantity(
    type: QuantityType,
    options: StatisticsOption[],
    anchor: Date,
    interval: { day: number },
    filter: { filter: Filter; unit: string },
  ): Promise<readonly Statistics[]>;
}
