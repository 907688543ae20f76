/*
 * Reports saved logs to PostHog. A new log may send one event for the place it was added from,
 * then one for each kind its type counts as, and last the general one; an edit sends only the
 * latter two sorts.
 */
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import type { LogSaveValues } from './LogSaveValues';

const version = 'v3';

/**
 * A source that is not listed here sends no event of its own. Two sources share the name quick
 * logging and are counted together.
 */
const SOURCES: { [source: string]: string } = {
  chart_tooltip: 'chart tooltip',
  chart_anomaly: 'chart anomaly',
  timeline_anomaly: 'timeline anomaly',
  tab_button_tap: 'tab button tap',
  tab_button_long_press: 'tab button long press',
  edit_entry: 'edit entry',
  popup_menu: 'popup menu',
  quick_logging_add_log_button: 'quick logging',
  quick_logging_review: 'quick logging',
};

const KINDS: { [type: string]: string[] } = {
  FOOD: ['Food Log'],
  FOOD_WITH_MACROS: ['Food Log', 'Food Log with Macros'],
  EXERCISE: ['Exercise Log'],
  NOTE: ['Note Log'],
  LIFESTYLE: ['Lifestyle Log'],
  SLEEP: ['Other Log'],
  FEELING: ['Other Log'],
};

export function analyticsForAddOrEditLogEvent(values: LogSaveValues): void {
  const { source = '', sourceId } = values;
  const isFromAnomaly = source === 'chart_anomaly' || source === 'timeline_anomaly';
  if (SOURCES[source])
    posthogCapture(`added log via ${SOURCES[source]}`, { version, ...(isFromAnomaly && { sourceId }) });
  captureLog(values, 'Created');
}

export const analyticsForEditLogEvent = (values: LogSaveValues): void => captureLog(values, 'Updated');

function captureLog({ imageKey, note, source, type }: LogSaveValues, change: 'Created' | 'Updated'): void {
  const properties = { hasPicture: !!imageKey, hasText: !!note?.trim(), source, type, version };
  // The general event goes out even for a type without kinds. FOOD_WITH_MACROS sends three: Food
  // Log, Food Log with Macros and Log.
  for (const kind of [...(KINDS[type] ?? []), 'Log']) posthogCapture(`${kind} ${change}`, properties);
}
