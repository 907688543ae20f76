import { parseDate } from '@/lib/dateHelper/formatDate';

/** Whether a summary is from before this day ("yyyy-MM-dd"): without a connection the last one stays on the phone. */
export const isKeptOvernight = (
  summary: { generatedAt?: string | null } | undefined,
  today: string,
): boolean => Date.parse(summary?.generatedAt ?? '') < parseDate(today).getTime();
