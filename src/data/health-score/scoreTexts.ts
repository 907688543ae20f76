/*
 * Turns labels, values and counts into text for the screen. A null label gives an empty text, and
 * with no priorities the brackets go too: "14 biomarkers".
 */
import { formatNumber } from '@/lib/formatNumber';
import { countOf } from '@/lib/plural';

/** "NEEDS_ATTENTION" reads "Needs Attention". */
export const toTitleCase = (text: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .replaceAll('_', ' ')
    .replace(/(^| )(\S)/g, (match) => match.toUpperCase());

export const formatBiomarkerValue = (value: number): string => formatNumber(value, 1);

/** "14 biomarkers (5 priority)" */
export const describeBiomarkerCounts = (total: number, priority: number): string =>
  `${countOf(total, 'biomarker')}${priority > 0 ? ` (${priority} priority)` : ''}`;
