import { FAKE_DATA_VALUE } from './chartConstants';
import type { ChartGlucosePoint } from './ChartGlucosePoint';

/** What the tooltip of a chart says of a point. */
export function glucoseDisplayValue(
  { hideValue, pending, value }: Pick<ChartGlucosePoint, 'value' | 'pending' | 'hideValue'>,
  minimum: number,
  maximum: number,
): string {
  if (pending || hideValue || value === FAKE_DATA_VALUE) return '—';
  if (value >= maximum) return `≥${maximum}`;
  return value <= minimum ? `≤${minimum}` : String(Math.round(value));
}
