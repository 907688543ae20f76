/*
 * Picks the colours of nutrients for plain text and for tiles. Light tiles pair the text colour
 * with a fixed ground, while dark ones take both from a single palette tone.
 */
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import type { Theme } from '@/design-system/theme/Theme';
import type { DisplayedMacro } from '@/lib/macros/macroArithmetic';

type ColoredMacro = keyof Theme['colors']['macros'];

/**
 * Narrows the type for the lookup, as not each displayed nutrient has a colour in the theme.
 */
const isColored = (macro: DisplayedMacro, { macros }: Theme['colors']): macro is ColoredMacro =>
  Object.hasOwn(macros, macro);

export function getColorForMacronutrient(macro: DisplayedMacro, { colors }: Theme): string {
  // Net carbs borrow the colour of carbs.
  if (macro === 'netCarbs') return colors.macros.carbs;
  return isColored(macro, colors) ? colors.macros[macro] : '#000000';
}

interface TileColors {
  color: string;
  backgroundColor: string;
}

/** The label and the ground of a nutrient's tile. */
export function getMacroTileColors(macro: ColoredMacro | 'netCarbs', theme: Theme): TileColors {
  if (!theme.dark)
    return { color: getColorForMacronutrient(macro, theme), backgroundColor: LIGHT_GROUNDS[macro] };
  // Sugar has no entry in DARK_TONES, so it must return before the lookup below.
  if (macro === 'sugar') return { color: theme.colors.white, backgroundColor: theme.colors.overlay };
  const tones = theme.dangerouslyUsePaletteColors[DARK_TONES[macro]];
  // These two share a tone with fat and carbs; the fainter ground tells them apart.
  const isDerived = macro === 'saturatedFat' || macro === 'netCarbs';
  // The opacity is appended as text to the tone's hex colour.
  return {
    color: tones[100],
    backgroundColor: tones[300] + (isDerived ? HexOpacity.percent18 : HexOpacity.percent25),
  };
}

const LIGHT_GROUNDS = {
  calories: '#FFEDE6',
  protein: '#E7F2F5',
  fat: '#FBE7EE',
  carbs: '#FFF1CC',
  fiber: '#E8F6F2',
  sugar: '#F2EEF5',
  saturatedFat: '#F8E7EA',
  netCarbs: '#F8EFD9',
};

const DARK_TONES = {
  calories: 'orange',
  protein: 'blue',
  fat: 'red',
  carbs: 'yellow',
  fiber: 'green',
  saturatedFat: 'red',
  netCarbs: 'yellow',
} as const;

/** The three nutrients that share the calories, in their fixed order. */
export const CORE_MACROS_CONFIG = (theme: Theme) =>
  (['protein', 'fat', 'carbs'] as const).map((macro) => ({ macro, ...getMacroTileColors(macro, theme) }));
