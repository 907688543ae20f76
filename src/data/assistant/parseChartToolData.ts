/*
 * Turns one tool's output into a chart, a diagnostic or nothing. The table of chart tools gives
 * the path to the points, then the description is read and the points are counted against its main
 * field. The checks run in a fixed order and the first that fails decides the reason. Nothing at
 * all means that no chart was due.
 */
import { isRecord } from '@/lib/isRecord';

import { type ChartMetadata, readChartMetadata, toNumber } from './chartMetadata';
import { CHART_TOOL_CONFIGS, getChartDataFromToolOutput, isChartableTool } from './chartTools';
import { type ToolOutput } from './chatMessage';

export interface ChartConfig {
  key: string;
  data: unknown[];
  title: string;
  chartMetadata: ChartMetadata;
}

type Reason =
  | 'chart_data_missing'
  | 'chart_metadata_missing'
  | 'chart_metadata_invalid'
  | 'primary_field_missing'
  | 'primary_field_has_insufficient_values';

/** Why a tool that usually gives a chart has given none. */
export interface ChartDiagnostic {
  key: string;
  toolType: string;
  partIndex: number;
  reason: Reason;
  dataPath: string;
  chartDataPointCount: number;
  /**
   * Stays 0 for the reasons found before the points are counted.
   */
  validDataPointCount: number;
  hasChartMetadata: boolean;
  chartMetadataNull: boolean;
  /** The member was promised a chart, and is told that there is none. */
  showFallback: boolean;
  title: string;
  primaryField?: string;
  chartType?: string;
  metadataKeys?: string[];
}

type Parsed = { chartConfig: ChartConfig } | { chartDiagnostic: ChartDiagnostic } | undefined;

export const getValueOfPoint = (point: unknown, field: string): number | undefined =>
  isRecord(point) ? toNumber(point[field]) : undefined;

const hasField = (point: unknown, field: string) => isRecord(point) && Object.hasOwn(point, field);

/**
 * Passes over empty texts and whatever is no text, such as the `false` that the title's lookup
 * yields when `data` is no record.
 */
const firstText = (...values: unknown[]): string =>
  values.find((value): value is string => typeof value === 'string' && value !== '') ?? '';

/** The chart in the result of one tool, or why it cannot be drawn. */
export function parseChartToolData(toolType: string, output: ToolOutput, partIndex: number): Parsed {
  const config = CHART_TOOL_CONFIGS.get(toolType);
  // The first test also narrows `config` for the lines below; the second leaves out tools entered
  // as having no chart data.
  if (!config || !isChartableTool(toolType)) return undefined;
  const { dataPath, fallbackTitle } = config;
  const data = getChartDataFromToolOutput(output, dataPath);
  const title = firstText(output.title, isRecord(output.data) && output.data.query, fallbackTitle);
  const sent = output.chartMetadata;
  // Keeps a description that was left out apart from one sent as null: the first is reported, the
  // second means that no chart was meant.
  const hasChartMetadata = Object.hasOwn(output, 'chartMetadata');

  // `more` is spread last so that it can replace the defaults, such as the count of 0 and the
  // shown fallback.
  const diagnose = (reason: Reason, more: Partial<ChartDiagnostic> = {}): Parsed => ({
    chartDiagnostic: {
      key: `chart-diagnostic-${partIndex}-${reason}`,
      toolType,
      partIndex,
      reason,
      dataPath,
      chartDataPointCount: data.length,
      validDataPointCount: 0,
      hasChartMetadata,
      chartMetadataNull: sent === null,
      showFallback: true,
      title,
      ...(isRecord(sent) && { metadataKeys: Object.keys(sent).sort() }),
      ...more,
    },
  });

  const isWithoutChart = sent === null || sent === undefined;
  // Without points, only a description makes a chart expected. An empty output without one is no
  // failure.
  if (!data.length) return isWithoutChart ? undefined : diagnose('chart_data_missing');
  // Nobody announced a chart here, so the case is reported but the member is told nothing.
  if (!hasChartMetadata) return diagnose('chart_metadata_missing', { showFallback: false });
  if (sent === null) return undefined;
  const chartMetadata = readChartMetadata(sent);
  if (!chartMetadata) return diagnose('chart_metadata_invalid');

  const { primaryField, chartType } = chartMetadata;
  const validDataPointCount = data.filter(
    (point) => getValueOfPoint(point, primaryField) !== undefined,
  ).length;
  const found = { validDataPointCount, primaryField, chartType };
  // Must come before the count: when no point has the field, the count is 0 as well and the reason
  // would wrongly blame too few values.
  if (!data.some((point) => hasField(point, primaryField))) return diagnose('primary_field_missing', found);
  // One reading of 121 gives a count of 1 and stops here; readings of 95 and '121' give 2 and
  // pass.
  if (validDataPointCount < 2) return diagnose('primary_field_has_insufficient_values', found);
  return { chartConfig: { key: `chart-${partIndex}`, data, title, chartMetadata } };
}
