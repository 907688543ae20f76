import { isRecord } from '@/lib/isRecord';

const FORMATS = ['round', 'decimal', 'percentage', 'hours', 'localeString'] as const;
type Format = (typeof FORMATS)[number];

export interface ChartFormatParams {
  type: Format;
  decimals?: number;
  suffix?: string;
  divisor?: number;
}

/** How the points of a tool want to be drawn. */
export interface ChartMetadata {
  displayName: string;
  unit: string;
  formatValue: string;
  /** The field of a point that holds its value. */
  primaryField: string;
  /** Over the hours of a day, or over days. */
  chartType: 'granular' | 'daily';
  formatParams: ChartFormatParams;
  range?: { min: number; max: number };
  keywords: string[];
}

/** A number, also one that was sent as a text. */
export function toNumber(value: unknown): number | undefined {
  const number = typeof value === 'number' ? value : typeof value === 'string' ? Number(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

const textIn = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
const isFormat = (value: unknown): value is Format => FORMATS.some((format) => format === value);

function readFormatParams(params: unknown): ChartFormatParams | undefined {
  if (!isRecord(params) || !isFormat(params.type)) return undefined;
  const { type, decimals, suffix, divisor } = params;
  return {
    type,
    ...(typeof decimals === 'number' && { decimals }),
    ...(typeof suffix === 'string' && { suffix }),
    ...(typeof divisor === 'number' && { divisor }),
  };
}

function readRange(range: unknown): ChartMetadata['range'] {
  if (!isRecord(range)) return undefined;
  const [min, max] = [toNumber(range.min), toNumber(range.max)];
  return min !== undefined && max !== undefined && min < max ? { min, max } : undefined;
}

/** What the service sent, if it is enough to draw a chart with. */
export function readChartMetadata(sent: unknown): ChartMetadata | undefined {
  if (!isRecord(sent)) return undefined;
  const displayName = textIn(sent.displayName);
  const unit = textIn(sent.unit);
  const primaryField = textIn(sent.primaryField);
  const formatParams = readFormatParams(sent.formatParams);
  const { chartType, keywords } = sent;
  const isKnownType = chartType === 'granular' || chartType === 'daily';
  if (!displayName || !unit || !primaryField || !formatParams || !isKnownType) return undefined;
  const range = readRange(sent.range);
  return {
    displayName,
    unit,
    formatValue: textIn(sent.formatValue) ?? '',
    primaryField,
    chartType,
    formatParams,
    ...(range && { range }),
    keywords: Array.isArray(keywords) ? keywords.filter((word) => typeof word === 'string') : [],
  };
}
