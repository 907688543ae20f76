/*
 * Translates between a health log type, the remembered kind of log, the remembered food method and
 * the parameters that open food logging. Unknown values pass a guard before they are used as a
 * method. For every method, `getFoodRoute` and then `getStickyFoodMethodForRoute` lead back to
 * that same method.
 */
import { isValidInputMode, type LogInputMode } from './logInputModes';

/** The kind of log that the member started last. */
export type StickyLogType = 'food' | 'exercise' | 'lifestyle' | 'note';
/** How the member logged food last: item by item in a mode, or with one of the quick screens. */
export type StickyFoodLoggingMethod = LogInputMode | 'quickAiDescribe' | 'quickImageDetect';

interface FoodRoute {
  isQuickLog: boolean;
  foodLogAddItemsMode: LogInputMode;
}

const KIND_OF_LOG: Readonly<Record<string, StickyLogType>> = {
  FOOD: 'food',
  FOOD_WITH_MACROS: 'food',
  EXERCISE: 'exercise',
  LIFESTYLE: 'lifestyle',
  NOTE: 'note',
};
/**
 * The titles become part of an event name. A method added to the union does not compile until it
 * has one here.
 */
const METHOD_TITLES: Record<StickyFoodLoggingMethod, string> = {
  quickAiDescribe: 'Quick Describe',
  quickImageDetect: 'Quick Photo',
  aiDescribe: 'Describe',
  imageDetect: 'Photo',
  recent: 'Recent',
  barcode: 'Barcode',
  search: 'Search',
  customFoods: 'Custom',
};

export const getStickyLogTypeForHealthLogType = (type?: string): StickyLogType | null =>
  KIND_OF_LOG[type ?? ''] ?? null;

/**
 * Gives undefined for 'food', since two log types map to that kind and neither can be picked from
 * it. `isStickyLogType` therefore tests 'food' by itself.
 */
export function getHealthLogTypeForStickyLogType(value: unknown) {
  if (value === 'exercise') return 'EXERCISE';
  if (value === 'lifestyle') return 'LIFESTYLE';
  return value === 'note' ? 'NOTE' : undefined;
}

export const isStickyLogType = (value: unknown): value is StickyLogType =>
  value === 'food' || getHealthLogTypeForStickyLogType(value) !== undefined;

export const isStickyFoodLoggingMethod = (value: unknown): value is StickyFoodLoggingMethod =>
  isValidInputMode(value) || value === 'quickAiDescribe' || value === 'quickImageDetect';

/**
 * An absent `isQuickLog` counts as false, and an absent mode then gives 'aiDescribe'. In a quick
 * log each mode but 'aiDescribe', an absent one too, gives 'quickImageDetect'.
 */
export function getStickyFoodMethodForRoute({
  isQuickLog,
  foodLogAddItemsMode: mode,
}: Partial<FoodRoute>): StickyFoodLoggingMethod {
  if (!isQuickLog) return mode ?? 'aiDescribe';
  return mode === 'aiDescribe' ? 'quickAiDescribe' : 'quickImageDetect';
}

function getFoodRoute(method: StickyFoodLoggingMethod): FoodRoute {
  if (method === 'quickAiDescribe') return { isQuickLog: true, foodLogAddItemsMode: 'aiDescribe' };
  if (method === 'quickImageDetect') return { isQuickLog: true, foodLogAddItemsMode: 'imageDetect' };
  // Only the input modes are left here, so the method is itself the mode.
  return { isQuickLog: false, foodLogAddItemsMode: method };
}

/** Where a remembered method leads to, and the event that tells of it. */
export function getLoggingRouteForStickyFoodMethod(method: unknown) {
  if (!isStickyFoodLoggingMethod(method)) return undefined;
  // For 'barcode' the event reads "Logging Bottom Tab - Sticky Default - Barcode Button Tapped",
  // beside `isQuickLog: false` and mode 'barcode'.
  const eventName = `Logging Bottom Tab - Sticky Default - ${METHOD_TITLES[method]} Button Tapped`;
  return { ...getFoodRoute(method), eventName };
}
