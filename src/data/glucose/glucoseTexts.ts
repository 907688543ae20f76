/** The largest change, in mg/dL, that is written as a number. */
export const MAX_GLUCOSE_CHANGE = 130;
const MISSING = '-';

interface GlucoseTextOptions {
  maxDisplayValue: number;
  value?: number | null;
  /** Whether a value from the maximum on reads "≥250". */
  boundValues?: boolean;
}

export function formatGlucoseToDisplay({ maxDisplayValue, value, boundValues = true }: GlucoseTextOptions) {
  if (!value) return MISSING;
  return boundValues && value >= maxDisplayValue ? `≥${maxDisplayValue}` : String(Math.round(value));
}

/** The text is the caller's own for the change. */
export function formatGlucoseChangeToDisplay(change: number | null | undefined, text: string): string {
  if (!change) return MISSING;
  return change > MAX_GLUCOSE_CHANGE ? `>${MAX_GLUCOSE_CHANGE}` : text;
}

export function plusPrefix(value?: number | null): string {
  if (value === undefined || value === null) return MISSING;
  return value > 0 ? `+${value}` : String(value);
}

export const formatTimeAboveToDisplay = (minutes?: number | null): string => String(minutes ?? MISSING);

/** Belongs to all advice that lowers glucose: the same dose can be too much after it. */
export const ASK_DOCTOR_FIRST =
  'If you take insulin or pills that cause lows, ask your doctor before you fast, eat fewer carbs or exercise more.';
