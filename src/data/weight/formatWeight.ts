import { roundToDecimals } from '@/lib/roundToDecimals';

/** To the nearest tenth; a whole number has no decimal. */
export const formatWeightValue = (value: number): string => String(roundToDecimals(value, 1));

export const formatWeightForDisplay = (value: number, unit?: string): string =>
  unit ? `${formatWeightValue(value)} ${unit}` : formatWeightValue(value);
