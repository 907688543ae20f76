import { NutrientsProvider } from '@/data/gql/enums';
import { formatNumber } from '@/lib/formatNumber';
import { calculateNetCarbs, type DisplayedMacro } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import { getDisplayableMacronutrientValue } from '@/lib/macros/macroTexts';
import { isGramUnit } from '@/lib/macros/servings';

export interface ShownServing {
  quantity: number;
  /** Damaged records have none. */
  unit?: string | null;
  massGrams?: number;
}

export interface ShownFood {
  macros: Macros;
  provider: NutrientsProvider;
  serving?: ShownServing;
}

const SHOWN: [macro: DisplayedMacro, label: string][] = [
  ['calories', 'cal'],
  ['protein', 'P'],
  ['fat', 'F'],
  ['carbs', 'C'],
  ['saturatedFat', 'SF'],
  ['netCarbs', 'NC'],
];

/** Unknown as long as the carbs are: an apple must not seem to have none. */
const netCarbs = (macros: Macros) => (macros.carbs === undefined ? undefined : calculateNetCarbs(macros));

function macroText({ macros, provider }: ShownFood): string {
  // The food database often does not know an amount, which is not the same as none.
  const hideIfUndefined = provider === NutrientsProvider.Nutritionix;
  const pieces = SHOWN.map(([macro, label]) => {
    const amount = macro === 'netCarbs' ? netCarbs(macros) : macros[macro];
    const text = getDisplayableMacronutrientValue(amount, macro, {
      hideIfUndefined,
      showNoValueAsZero: true,
    });
    return text && `${text} ${label}`;
  });
  return pieces.filter(Boolean).join('   ');
}

function servingText({ massGrams, quantity, unit }: ShownServing): string {
  const amount = formatNumber(quantity, 4);
  if (isGramUnit(unit)) return `${amount} g`;
  const grams = massGrams ? ` (${formatNumber(massGrams)} g)` : '';
  return `${amount} ${unit ?? 'serving'}${grams}`;
}

/** "1 cup (240 g)  •  250 cal   12 P   9 F". */
export const foodItemDetails = (food: ShownFood): string =>
  [food.serving && servingText(food.serving), macroText(food)].filter(Boolean).join('  •  ');
