/*
 * Joins a quantity input to the label and unit of one nutrient, for use in a form. The remaining
 * props go straight to the input, and the label and unit are set after them.
 */
import type { ComponentProps } from 'react';

import { CORE_FOUR_MACROS, getUnitForMacronutrient } from '@/lib/macros/macroTexts';

import { QuantityInputField } from '../_details/QuantityInputField';
import { NUTRIENT_FIELDS, type NutrientField } from './customFoodFields';
import { TextInputFieldWithLabel } from './TextInputFieldWithLabel';

interface NutrientInputFieldProps extends Pick<
  ComponentProps<typeof QuantityInputField>,
  'defaultValue' | 'onBlur' | 'onChangeText' | 'ref'
> {
  /**
   * Picks the label, the unit and the look: one of CORE_FOUR_MACROS gets the larger label, another
   * nutrient the small one.
   */
  macro: NutrientField;
  insetMultiple?: number;
  errorMessage?: string;
}

/** The amount of a nutrient in one serving. */
export function NutrientInputField({
  macro,
  insetMultiple,
  errorMessage,
  ...input
}: NutrientInputFieldProps) {
  const { label } = NUTRIENT_FIELDS[macro];
  return (
    <TextInputFieldWithLabel
      errorMessage={errorMessage}
      inputField={
        <QuantityInputField {...input} accessibilityLabel={label} unit={getUnitForMacronutrient(macro)} />
      }
      insetMultiple={insetMultiple}
      isKeyItem={CORE_FOUR_MACROS.some((core) => core === macro)}
      label={label}
    />
  );
}
