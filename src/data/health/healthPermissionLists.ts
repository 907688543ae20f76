/*
 * Names the HealthKit types and Health Connect records that each kind of health data needs, and
 * joins them into the lists an import asks for. Kinds in HEALTH_PERMISSIONS go into the lists of
 * both platforms, so a new entry there widens what members are asked for. Glucose, menstruation
 * and basal body temperature stand apart so that they can be asked for or checked separately. The
 * Android list is fixed and includes glucose, while getPermissionsForIOS adds these three by its
 * options.
 */
import type { HealthPermissionEntry } from '@/platform/health-store/HealthConnectClient';
import type { HealthKitType } from '@/platform/health-store/HealthKitClient';

/** What one kind of health data needs to be read, on either phone. */
export interface HealthPermissions {
  ios: HealthKitType[];
  /**
   * May be empty, as for mindfulTime. Nothing is then requested on Android, and a check of that
   * kind passes there, because `every` holds for an empty list.
   */
  android: HealthPermissionEntry[];
}

/**
 * read('Steps') gives [{ accessType: 'read', recordType: 'Steps' }].
 */
const read = (...recordTypes: HealthPermissionEntry['recordType'][]): HealthPermissionEntry[] =>
  recordTypes.map((recordType) => ({ accessType: 'read', recordType }));

/**
 * `satisfies` checks the shape of each entry but keeps the exact keys, so a misspelt kind such as
 * HEALTH_PERMISSIONS.step fails to compile.
 */
export const HEALTH_PERMISSIONS = {
  heartRate: { ios: ['HKQuantityTypeIdentifierHeartRate'], android: read('HeartRate') },
  steps: { ios: ['HKQuantityTypeIdentifierStepCount'], android: read('Steps') },
  workouts: { ios: ['HKWorkoutTypeIdentifier'], android: read('ExerciseSession') },
  sleep: { ios: ['HKCategoryTypeIdentifierSleepAnalysis'], android: read('SleepSession') },
  water: { ios: ['HKQuantityTypeIdentifierDietaryWater'], android: read('Hydration') },
  mindfulTime: { ios: ['HKCategoryTypeIdentifierMindfulSession'], android: [] },
  weight: { ios: ['HKQuantityTypeIdentifierBodyMass'], android: read('Weight') },
  height: { ios: ['HKQuantityTypeIdentifierHeight'], android: read('Height') },
  activeEnergy: {
    ios: ['HKQuantityTypeIdentifierActiveEnergyBurned'],
    android: read('ActiveCaloriesBurned'),
  },
  basalEnergy: { ios: ['HKQuantityTypeIdentifierBasalEnergyBurned'], android: read('BasalMetabolicRate') },
} satisfies Record<string, HealthPermissions>;

export const GLUCOSE_PERMISSIONS: HealthPermissions = {
  ios: ['HKQuantityTypeIdentifierBloodGlucose'],
  android: read('BloodGlucose'),
};
export const MENSTRUATION_PERMISSIONS: HealthPermissions = {
  ios: ['HKCategoryTypeIdentifierMenstrualFlow'],
  android: [],
};
export const BASAL_BODY_TEMPERATURE_PERMISSIONS: HealthPermissions = {
  ios: ['HKQuantityTypeIdentifierBasalBodyTemperature'],
  android: [],
};

/** Health Connect opens only the last 30 days unless it is asked for more. */
export const PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID: HealthPermissionEntry[] = [
  ...Object.values(HEALTH_PERMISSIONS).flatMap(({ android }) => android),
  ...GLUCOSE_PERMISSIONS.android,
  ...read('ReadHealthDataHistory'),
];

/** What an import on an iPhone asks for. */
export const getPermissionsForIOS = ({
  reproductiveHealthImportEnabled = false,
  glucoseImportEnabled = false,
}): HealthKitType[] => [
  ...Object.values(HEALTH_PERMISSIONS).flatMap(({ ios }) => ios),
  ...(reproductiveHealthImportEnabled ? MENSTRUATION_PERMISSIONS.ios : []),
  ...(reproductiveHealthImportEnabled ? BASAL_BODY_TEMPERATURE_PERMISSIONS.ios : []),
  ...(glucoseImportEnabled ? GLUCOSE_PERMISSIONS.ios : []),
];
