/*
 * Gives the names, values and units with which screens write nutrients. Each lookup has a table
 * for the exceptions and a rule for the rest, so a nutrient without an entry still gets a text.
 */
import { Layout } from '@/constants/Layout';
import { formatNumber } from '@/lib/formatNumber';

import type { DisplayedMacro } from './macroArithmetic';

/** The headline nutrients. */
export const CORE_FOUR_MACROS = ['calories', 'protein', 'carbs', 'fat'] as const;

const COMPACT_NAMES: { [K in DisplayedMacro]?: string } = {
  calories: 'Cal',
  protein: 'Prot',
  fat: 'Fa',
  fiber: 'Fi',
  saturatedFat: 'SatF',
  netCarbs: 'NetC',
};

/**
 * Without an entry the first letter serves: carbs becomes "C".
 */
export const getCompactMacronutrientName = (macro: DisplayedMacro): string =>
  COMPACT_NAMES[macro] ?? macro.charAt(0).toUpperCase();

const NAMES: { [K in DisplayedMacro]?: [name: string, narrow: string] } = {
  sugarAdded: ['Added sugar', 'Added\nsugar'],
  saturatedFat: ['Sat fat', 'Sat fat'],
  netCarbs: ['Net carbs', 'Net C'],
  protein: ['Protein', 'Prot'],
};

export function getDisplayableMacronutrientName(macro: DisplayedMacro, isCompact = false): string {
  // Without an entry both names are undefined, and startCase makes the text: fiber becomes
  // "Fiber". On a small device the narrow name is taken even when isCompact is false.
  const [name, narrow] = NAMES[macro] ?? [];
  return (isCompact || Layout.isSmallDevice ? narrow : name) ?? startCase(macro);
}

/** "sugarAlcohol" to "Sugar Alcohol": also the name that a screen reader says, which needs no room. */
export const startCase = (key: string): string =>
  key
    .replace(/([a-z])(?=[A-Z\d])|([A-Z])(?=\d)|(\d)(?=[a-zA-Z])/g, '$& ')
    .replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

interface ValueOptions {
  showDecimals?: boolean;
  /** With decimals, a whole number is still written without them. */
  omitDecimalIfZero?: boolean;
  hideIfUndefined?: boolean;
  showNoValueAsZero?: boolean;
}

export function getDisplayableMacronutrientValue(
  value: number | null | undefined,
  macro: DisplayedMacro,
  {
    showDecimals = false,
    omitDecimalIfZero = true,
    hideIfUndefined = false,
    showNoValueAsZero = false,
  }: ValueOptions = {},
): string {
  // Comes before the next test, so for undefined hiding wins over both "--" and zero.
  if (hideIfUndefined && value === undefined) return '';
  if (!showNoValueAsZero && (value === undefined || value === 0)) return '--';
  // Calories are written whole even when decimals are asked for.
  const decimals = showDecimals && macro !== 'calories' ? 1 : 0;
  const scale = 10 ** decimals;
  const rounded = Math.round((value ?? 0) * scale) / scale;
  // Judged after rounding: with decimals 12.04 becomes 12 and is written without any, while 12.34
  // becomes 12.3 and keeps one. When omitDecimalIfZero is false, 12 keeps its one decimal too.
  const digits = omitDecimalIfZero && Number.isInteger(rounded) ? 0 : decimals;
  return formatNumber(rounded, digits, digits);
}

const MILLIGRAMS = ['cholesterol', 'sodium', 'calcium', 'iron', 'potassium'];

export function getUnitForMacronutrient(macro: DisplayedMacro): string {
  if (macro === 'calories') return 'kcal';
  if (macro === 'vitaminD') return 'mcg';
  // Grams are the rule, so a new nutrient measured in milligrams must be added to the list.
  return MILLIGRAMS.includes(macro) ? 'mg' : 'g';
}
