/** The kinds of log that the member can save in the app. */
export const ALL_SUPPORTED_HEALTH_LOG_TYPES: readonly string[] = [
  'FOOD',
  'FOOD_WITH_MACROS',
  'EXERCISE',
  'NOTE',
  'SLEEP',
  'LIFESTYLE',
  'WATER_INTAKE',
];

/** The kinds that open a zone, and that a zone lists as its own. */
export const ZONE_HEALTH_LOG_TYPES: readonly string[] = ['FOOD', 'FOOD_WITH_MACROS', 'EXERCISE', 'NOTE'];

export const FOOD_HEALTH_LOG_TYPES: readonly string[] = ['FOOD', 'FOOD_WITH_MACROS'];

/** Meals whose foods are known. */
export const ONLY_LOGS_WITH_MACROS_LOG_TYPES: readonly string[] = ['FOOD_WITH_MACROS'];

export const isAnyFoodLogType = (type?: string | null): boolean =>
  FOOD_HEALTH_LOG_TYPES.some((foodType) => foodType === type);

export const healthLogTypeAffectsZones = (type?: string | null): boolean =>
  ZONE_HEALTH_LOG_TYPES.some((zoneType) => zoneType === type);

/** Log types by name, for places that tell several apart. */
export const LogTypes = {
  FOOD: 'FOOD',
  FOOD_WITH_MACROS: 'FOOD_WITH_MACROS',
  FEELING: 'FEELING',
  NOTE: 'NOTE',
  EXERCISE: 'EXERCISE',
  SLEEP: 'SLEEP',
  LIFESTYLE: 'LIFESTYLE',
  REPRODUCTIVE: 'REPRODUCTIVE',
  WATER_INTAKE: 'WATER_INTAKE',
} as const;
