/*
 * Collects the charts of a reply in two passes. The first takes the points, title and description
 * from each finished chart tool; the second drops those whose description is no record or whose
 * main field has fewer than two values. Unlike `parseChartToolData`, it gives no reason for what
 * it drops.
 */
import { isRecord } from '@/lib/isRecord';

import type { ChartMetadata } from './chartMetadata';
import { CHART_TOOL_CONFIGS, getChartDataFromToolOutput, isChartableTool } from './chartTools';
import { type ChatMessagePart, getToolResult, isToolPart, textIn } from './chatMessage';
import type { ChartConfig } from './parseChartToolData';

/** Whether the description is enough to draw with shows when it is drawn. */
const isMetadata = (value: unknown): value is ChartMetadata => isRecord(value);

/**
 * Zero and texts count as values here; whether they can be drawn is not looked at.
 */
const hasValue = (point: unknown, field: string) =>
  isRecord(point) && point[field] !== null && point[field] !== undefined;

/** The charts of a reply, described as the service has sent it. */
export function extractCharts(parts: ChatMessagePart[]): ChartConfig[] {
  const found = parts.flatMap((part) => {
    const output = isToolPart(part) && isChartableTool(part.type) ? getToolResult(part) : undefined;
    const { dataPath = '', fallbackTitle = '' } = CHART_TOOL_CONFIGS.get(part.type) ?? {};
    const data = getChartDataFromToolOutput(output, dataPath);
    const query = isRecord(output?.data) ? textIn(output.data.query) : '';
    const title = output?.title || query || fallbackTitle;
    return data.length ? [{ data, title, chartMetadata: output?.chartMetadata }] : [];
  });
  // The index counts the outputs that had points, including those dropped here, so it is not the
  // position of the part in the reply.
  return found.flatMap(({ chartMetadata, ...chart }, index) => {
    if (!isMetadata(chartMetadata)) return [];
    const { primaryField } = chartMetadata;
    const isEnough = chart.data.filter((point) => hasValue(point, primaryField)).length >= 2;
    return isEnough ? [{ ...chart, chartMetadata, key: `chart-${index}` }] : [];
  });
}
