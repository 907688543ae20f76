import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { formatNumber } from '@/lib/formatNumber';

/** Labs send no more decimals than they measure. */
const MOST_DECIMALS = 6;

/** "1,120 pg/mL", or the text of a result without a number. */
export function formatLabValue({
  hasNumericValue,
  labQualitative,
  unit,
  value,
}: EnrichedBiomarkerResult): string {
  if (!hasNumericValue) return labQualitative || 'No value';
  return `${formatNumber(value, MOST_DECIMALS)} ${unit ?? ''}`.trim();
}
