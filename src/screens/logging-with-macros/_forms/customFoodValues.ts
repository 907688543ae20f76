import { withoutBlanks } from '@/data/foodItems/convertToUPCABarcode';
import { readFoodItemMetadata } from '@/data/foodItems/foodItemMetadata';
import { isUserFoodItemType, type UserFoodItem } from '@/data/foodItems/userFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import type { NewUserFoodItemInput, UpdateUserFoodItemInput } from '@/data/gql/graphql';
import type { LoggingWithMacrosFormState } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { logger } from '@/lib/instrumentation/logger';
import type { Macros } from '@/lib/macros/Macros';
import { calculateMassGrams, getServingConversionDataFromStandardServing } from '@/lib/macros/servings';

import { type CustomFoodField, NUTRIENT_KEYS } from './customFoodFields';
import { type FieldValue, readTypedNumber } from './fieldRules';

export type CustomFoodItemFormValues = { [Key in CustomFoodField]?: FieldValue };
type FormData = LoggingWithMacrosFormState['customFoodsFormData'];

const NEW_FOOD: CustomFoodItemFormValues = {
  foodName: '',
  servingWeightUnit: 'g',
  servingSizeValue: '1',
  servingSizeUnit: 'portion',
};

const asText = (amount?: number | null) => amount?.toString();

function getFormValuesForEditItem(food: NonNullable<FormData>): CustomFoodItemFormValues {
  const values: CustomFoodItemFormValues = {
    foodName: food.displayName ?? undefined,
    barcode: food.barcode || undefined,
    servingWeightValue: food.massGrams ?? undefined,
    servingWeightUnit: 'g',
    servingSizeValue: asText(food.quantity),
    servingSizeUnit: food.unit ?? undefined,
  };
  for (const key of NUTRIENT_KEYS) values[key] = asText(food.macros?.[key]);
  return values;
}

/** A food that is changed or taken from the food database brings its values; a new one at most its barcode. */
export function getFormInitialValues({
  copyFromProvider,
  incomingData,
  isCreateMode,
}: {
  isCreateMode: boolean;
  copyFromProvider: boolean;
  incomingData: FormData;
}): CustomFoodItemFormValues {
  if (incomingData && (copyFromProvider || (!isCreateMode && isUserFoodItemType(incomingData))))
    return getFormValuesForEditItem(incomingData);
  if (isCreateMode) return { ...NEW_FOOD, barcode: incomingData?.barcode || undefined };
  logger.error('getFormInitialValues: incomingData is not an existing user item');
  return NEW_FOOD;
}

/**
 * An amount that was taken away is no longer known. The form shows only some of what is stored of a food. The rest
 * still holds while none of these was changed, and net carbs would be wrong without it.
 */
function macrosOf(values: CustomFoodItemFormValues, stored?: Macros | null): Macros {
  const macros: Macros = {};
  for (const key of NUTRIENT_KEYS) {
    const value = values[key];
    if (value !== undefined && value !== '') macros[key] = readTypedNumber(value, null);
  }
  const isUnchanged = NUTRIENT_KEYS.every((key) => (macros[key] ?? null) === (stored?.[key] ?? null));
  return isUnchanged ? { ...stored, ...macros } : macros;
}

/** A weight that was taken away is null, so that the backend forgets it too. */
function massGramsOf({ servingWeightUnit, servingWeightValue }: CustomFoodItemFormValues) {
  if (servingWeightValue === undefined) return undefined;
  const weight = readTypedNumber(servingWeightValue, null);
  return weight === null ? null : calculateMassGrams(weight, String(servingWeightUnit ?? ''));
}

/** `storedMacros` are those of the food that the form was opened with. */
export const getNewUserFoodInputFromFormValues = (
  values: CustomFoodItemFormValues,
  storedMacros?: Macros | null,
): NewUserFoodItemInput => ({
  displayName: String(values.foodName),
  name: String(values.foodName),
  quantity: readTypedNumber(values.servingSizeValue, null),
  unit: String(values.servingSizeUnit),
  sourceProvider: NutrientsProvider.UserFoodItems,
  barcode: values.barcode === undefined ? undefined : withoutBlanks(String(values.barcode)) || null,
  massGrams: massGramsOf(values),
  macros: macrosOf(values, storedMacros),
});

export const getUpdateUserFoodInputFromFormValues = (
  values: CustomFoodItemFormValues,
  { macros, userFoodItemId }: Pick<UserFoodItem, 'macros' | 'userFoodItemId'>,
): UpdateUserFoodItemInput => ({ ...getNewUserFoodInputFromFormValues(values, macros), userFoodItemId });

/** A copy of a food from the food database keeps its picture and its units, and gets the member's own serving. */
export function getNewUserFoodItemInputBasedOnProviderFoodItem(
  values: CustomFoodItemFormValues,
  { macros, metadata }: { macros?: Macros | null; metadata?: unknown },
): NewUserFoodItemInput {
  const input = getNewUserFoodInputFromFormValues(values, macros);
  const unit = String(values.servingSizeUnit);
  const own = getServingConversionDataFromStandardServing({
    servingUnitName: unit,
    servingMassGrams: input.massGrams,
    servingAmount: input.quantity ?? 1,
  });
  const {
    iconUrl,
    rawApiFoodItem,
    servingSizes = [],
    servingUnits = [],
  } = readFoodItemMetadata(metadata) ?? {};
  const isListed = servingUnits.some(({ unitName }) => unitName === unit);
  return {
    ...input,
    metadata: {
      iconUrl,
      servingUnits: isListed ? servingUnits : [...own.servingUnits.slice(0, 1), ...servingUnits],
      servingSizes: isListed ? servingSizes : [...own.servingSizes.slice(0, 1), ...servingSizes],
      rawApiFoodItem,
    },
  };
}
