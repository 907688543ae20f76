/*
 * Sets marks and takes measures on the platform's performance timeline, and keeps a failure there
 * from reaching the caller. A mark must be set before the measure that starts from it, and the
 * measure then runs from that mark to the moment of the call. Measurements listed in ONCE are
 * remembered in a set shared by the whole module, so the throttled form obeys it too.
 */
import { logger } from './logger';
import { sendErrorReport } from './sendErrorReport';

/**
 * named('START') gives { START: 'START' }. The cast keeps the exact strings, from which Mark and
 * Measurement are built.
 */
const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** Moments from which something is timed. */
export const PERFORMANCE_MARK = {
  ...named(
    'START',
    'NATIVE_LAUNCH_START',
    'NAVIGATE_LOGGING',
    'NAVIGATE_SETTINGS',
    'NAVIGATE_ACTIVITY_CATALOG_ALL',
    'NAVIGATE_TO_LIBRARY_CATEGORY',
    'NAVIGATE_TO_LIBRARY_RECIPE',
    'SAVE_LOG_WITH_MACROS',
    'SAVE_QUICK_DESCRIBE_LOGGING_WITH_MACROS',
    'SAVE_QUICK_PHOTO_LOGGING_WITH_MACROS',
    'LOGGING_BARCODE_DETECTED',
    'LOGGING_PERFORM_MANUAL_SEARCH_FOR_QUERY',
    'NAVIGATE_TO_MEAL_REVIEW',
    'NAVIGATE_TO_GLUCOSE_RESPONSE',
  ),
  CALCULATE_TREND: 'calculateTrend.mark',
} as const;

/** What is timed, always up to now. */
export const PERFORMANCE_MEASUREMENT = {
  ...named(
    'ROOT_NAVIGATOR_MOUNT',
    'NAVIGATION_CONTAINER_READY',
    'ME',
    'NAVIGATION_SETTINGS',
    'NAVIGATION_ACTIVITY_CATALOG_ALL',
    'NAVIGATION_TODAY_GLUCOSE_CHART',
    'NAVIGATION_LIBRARY_CATEGORY',
    'NAVIGATION_LIBRARY_RECIPE',
    'SAVE_LOG_WITH_MACROS',
    'SAVE_QUICK_DESCRIBE_LOGGING_WITH_MACROS',
    'SAVE_QUICK_PHOTO_LOGGING_WITH_MACROS',
    'LOGGING_BARCODE_DETECTED',
    'LOGGING_PERFORM_MANUAL_SEARCH_FOR_QUERY',
    'NAVIGATION_MEAL_REVIEW',
  ),
  NAVIGATION_GLUCOSE_RESPONSE: 'NAVIGATE_TO_GLUCOSE_RESPONSE',
  CALCULATE_TREND: 'calculateTrend',
} as const;

type Measurement = (typeof PERFORMANCE_MEASUREMENT)[keyof typeof PERFORMANCE_MEASUREMENT];
type Mark = (typeof PERFORMANCE_MARK)[keyof typeof PERFORMANCE_MARK];

/** Taken once in a run of the app. */
const ONCE: readonly Measurement[] = ['NAVIGATION_TODAY_GLUCOSE_CHART', 'ROOT_NAVIGATOR_MOUNT'];
const taken = new Set<Measurement>();

/**
 * Takes any string, unlike performanceMeasure, because viewTracer builds its names from the id of
 * a view.
 */
export function performanceMark(name: string, options?: PerformanceMarkOptions): void {
  try {
    performance.mark(name, options);
  } catch (error) {
    sendErrorReport(error, 'performanceMark');
  }
}

export function performanceMeasure(name: Measurement, startMark: Mark, detail?: object): void {
  if (taken.has(name)) return;
  try {
    performance.measure(name, { start: startMark, detail });
    // Noted only after the measure succeeded: a missing start mark throws, and a later call may
    // then still take it.
    if (ONCE.includes(name)) taken.add(name);
  } catch (error) {
    logger.warn(`PerformanceMeasure failed ${error instanceof Error ? error.message : ''}`, { error });
  }
}

/** The first call counts, and those within the wait after it do not. */
export function throttledPerformanceMeasure(wait = 1000): typeof performanceMeasure {
  // Lets the first call through however early it comes. Each function made here has its own wait.
  let last = -Infinity;
  return (...measure) => {
    const now = performance.now();
    if (now - last < wait) return;
    // Calls that are dropped do not extend the wait: with 1000, calls at 0, 600 and 1100 ms
    // measure at 0 and 1100.
    last = now;
    performanceMeasure(...measure);
  };
}
