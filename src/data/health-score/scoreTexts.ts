import { formatNumber } from '@/lib/formatNumber';

/** "NEEDS_ATTENTION" reads "Needs Attention". */
export const toTitleCase = (text: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .replaceAll('_', ' ')
    .replace(/(^| )(\S)/g, (match) => match.toUpperCase());

export const formatBiomarkerValue = (value: number): string => formatNumber(value, 1);

/** "14 biomarkers (5 priority)" */
export const describeBiomarkerCounts = (total: number, priority: number): string =>
  `${total} biomarker${total === 1 ? '' : 's'}${priority > 0 ? ` (${priority} priority)` : ''}`;
