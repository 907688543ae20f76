/*
 * Tells for each tool where its output keeps chart points and which title stands in when the
 * output brings none, and reads those points out. A caller looks the tool's type up in the map,
 * then hands the `dataPath` it finds to the reader.
 */
import { isRecord } from '@/lib/isRecord';

import { TOOL_NAMES } from './toolNames';

interface ChartToolConfig {
  toolName: string;
  /** Where the points lie in the tool's output. */
  dataPath: string;
  fallbackTitle: string;
  hasChartData: boolean;
}

const config = (
  toolName: string,
  fallbackTitle: string,
  { dataPath = 'data.chartData', hasChartData = true } = {},
): [string, ChartToolConfig] => [toolName, { toolName, dataPath, fallbackTitle, hasChartData }];

export const CHART_TOOL_CONFIGS: ReadonlyMap<string, ChartToolConfig> = new Map([
  config(TOOL_NAMES.GRANULAR_GLUCOSE, 'Glucose Readings', { dataPath: 'data.glucoseReadings' }),
  config(TOOL_NAMES.DAILY_GLUCOSE, 'Daily Health Data'),
  config(TOOL_NAMES.GLUCOSE_ANOMALIES, 'Glucose Anomalies'),
  config(TOOL_NAMES.NUTRITION, 'Nutrition Data'),
  config(TOOL_NAMES.EXERCISE, 'Exercise Data'),
  config(TOOL_NAMES.SLEEP, 'Sleep Data'),
  config(TOOL_NAMES.WEIGHT, 'Weight Data'),
  config(TOOL_NAMES.HEALTH_LOGS, 'Health Logs', { hasChartData: false }),
  config(TOOL_NAMES.PROGRAM, 'Program Data', { hasChartData: false }),
]);

/**
 * False both for a type that has no entry and for one entered with `hasChartData: false`.
 */
export const isChartableTool = (type: string): boolean => CHART_TOOL_CONFIGS.get(type)?.hasChartData ?? false;

/** The list at a path such as "data.chartData"; an empty one when there is none. */
export function getChartDataFromToolOutput(output: unknown, dataPath: string): unknown[] {
  let value = output;
  // Where a step meets no record the value turns undefined, so a broken path ends in the empty
  // list instead of throwing.
  for (const key of dataPath.split('.')) value = isRecord(value) ? value[key] : undefined;
  return Array.isArray(value) ? value : [];
}
