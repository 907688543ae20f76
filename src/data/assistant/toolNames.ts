/** What the assistant can do, by the type of the message part that tells of it. */
export const TOOL_NAMES = {
  GRANULAR_GLUCOSE: 'tool-getGranularGlucoseData',
  DAILY_GLUCOSE: 'tool-getDailyGlucoseData',
  GLUCOSE_ANOMALIES: 'tool-getGlucoseAnomaliesData',
  NUTRITION: 'tool-getNutritionData',
  EXERCISE: 'tool-getExerciseData',
  SLEEP: 'tool-getSleepData',
  WEIGHT: 'tool-getWeightData',
  HEALTH_LOGS: 'tool-getHealthLogsData',
  PROGRAM: 'tool-getProgramData',
  USER_PROFILE: 'tool-getUserProfile',
  REDIRECT_TO_DAY_REVIEW: 'tool-redirectToDayReview',
  REDIRECT_TO_SUPPORT: 'tool-redirectToSupport',
  CREATE_FOOD_LOG: 'tool-createFoodLog',
  UPDATE_FOOD_LOG: 'tool-updateFoodLog',
  DELETE_FOOD_LOG: 'tool-deleteFoodLog',
  CREATE_EXERCISE_LOG: 'tool-createExerciseLog',
  UPDATE_EXERCISE_LOG: 'tool-updateExerciseLog',
  DELETE_EXERCISE_LOG: 'tool-deleteExerciseLog',
  SEARCH_METABOLIC_HEALTH_CONTENT: 'tool-searchMetabolicHealthContent',
  SEARCH_RECIPE_CONTENT: 'tool-searchRecipeContent',
} as const;

/**
 * Typed as strings and not as the literal names, so that has() accepts the type of any message
 * part without a cast. ReadonlySet hides add and delete from the code that imports a group.
 */
type Group = ReadonlySet<string>;

/**
 * Holds the tools that change food logs; NUTRITION is not among them. HEALTH_LOG_TOOL_NAMES is
 * built from this set, so a tool added here counts there too.
 */
export const FOOD_LOG_TOOL_NAMES: Group = new Set([
  TOOL_NAMES.CREATE_FOOD_LOG,
  TOOL_NAMES.UPDATE_FOOD_LOG,
  TOOL_NAMES.DELETE_FOOD_LOG,
]);
/**
 * Has to stand above HEALTH_LOG_TOOL_NAMES, which spreads this set while the module loads.
 */
export const EXERCISE_LOG_TOOL_NAMES: Group = new Set([
  TOOL_NAMES.CREATE_EXERCISE_LOG,
  TOOL_NAMES.UPDATE_EXERCISE_LOG,
  TOOL_NAMES.DELETE_EXERCISE_LOG,
]);
/** The tools that write logs. */
export const HEALTH_LOG_TOOL_NAMES: Group = new Set([...FOOD_LOG_TOOL_NAMES, ...EXERCISE_LOG_TOOL_NAMES]);
export const REDIRECT_TOOL_NAMES: Group = new Set([
  TOOL_NAMES.REDIRECT_TO_DAY_REVIEW,
  TOOL_NAMES.REDIRECT_TO_SUPPORT,
]);
export const CONTENT_SEARCH_TOOL_NAMES: Group = new Set([
  TOOL_NAMES.SEARCH_METABOLIC_HEALTH_CONTENT,
  TOOL_NAMES.SEARCH_RECIPE_CONTENT,
]);
