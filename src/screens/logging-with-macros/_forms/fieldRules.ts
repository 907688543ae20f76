import { parseLocalizedNumber } from '@/lib/stringUtils';

/** What a field holds: the text that was typed, or a stored number that nobody has touched yet. */
export type FieldValue = string | number | undefined;

/** What a field asks for, and how it is named. */
export interface FieldRule {
  label: string;
  placeholder?: string;
  kind: 'text' | 'number';
  isRequired?: boolean;
  isWhole?: boolean;
  min?: number;
  max?: { value: number; message: string };
  oneOf?: readonly string[];
}

/** A comma counts as the decimal point, and what stands behind the number does not count. */
export const readTypedNumber = <F>(value: FieldValue, fallback: F): number | F =>
  typeof value === 'number' ? value : parseLocalizedNumber(value, fallback);

function getNumberError({ isWhole, label, max, min }: FieldRule, value: number): string | undefined {
  if (Number.isNaN(value)) return 'Must be a valid number';
  if (isWhole && !Number.isInteger(value)) return `${label} must be a whole number`;
  if (min !== undefined && value < min) return `${label} must be at least ${min}`;
  return max && value > max.value ? max.message : undefined;
}

/** What is wrong with the value, if anything is. */
export function getFieldError(rule: FieldRule, value: FieldValue): string | undefined {
  const { isRequired, kind, label, oneOf } = rule;
  if (value === undefined || value === '') return isRequired ? `${label} is required` : undefined;
  if (kind === 'number') return getNumberError(rule, readTypedNumber(value, 0));
  return oneOf && !oneOf.includes(String(value)) ? `${label} must be ${listOf(oneOf)}` : undefined;
}

const listOf = (values: readonly string[]) => `${values.slice(0, -1).join(', ')} or ${values.at(-1)}`;
