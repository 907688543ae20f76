/*
 * Holds the rules for a custom food as plain data, from which getFieldError derives its messages
 * and the form values take their keys. The nutrients are kept apart as well, so that code can loop
 * over them alone, and are then spread into the full schema.
 */
import type { FieldRule } from './fieldRules';

/**
 * Zero is allowed and so is a blank, as no nutrient is required: "-1" is refused, "" is not.
 */
const nutrient = (label: string) => ({ label, kind: 'number', min: 0 }) satisfies FieldRule;

/** Each is named as its amount in the food. In the order of a nutrition label. */
export const NUTRIENT_FIELDS = {
  calories: nutrient('Calories (energy)'),
  fat: nutrient('Total fat'),
  saturatedFat: nutrient('Saturated fat'),
  transFat: nutrient('Trans Fat'),
  cholesterol: nutrient('Cholesterol'),
  sodium: nutrient('Sodium'),
  carbs: nutrient('Total carbohydrates'),
  fiber: nutrient('Dietary fiber'),
  sugar: nutrient('Sugar'),
  sugarAdded: nutrient('Added sugar'),
  protein: nutrient('Protein'),
  vitaminD: nutrient('Vitamin D'),
  calcium: nutrient('Calcium'),
  iron: nutrient('Iron'),
  potassium: nutrient('Potassium'),
} as const;

export type NutrientField = keyof typeof NUTRIENT_FIELDS;
/**
 * Object.keys returns plain strings, hence the cast. These keys also index the stored macros, so a
 * new nutrient must bear the same name there.
 */
export const NUTRIENT_KEYS = Object.keys(NUTRIENT_FIELDS) as NutrientField[];

/** The fields of a custom food. Amounts are those of one serving. */
export const CustomFoodItemFormValidationSchema = {
  foodName: {
    label: 'Food name',
    kind: 'text',
    isRequired: true,
    placeholder: 'Enter a name or description of this food. Eg. Morning smoothie without banana',
  },
  barcode: { label: 'Barcode', kind: 'number', isWhole: true, placeholder: 'eg. 011223344550' },
  servingWeightValue: { label: 'Weight', kind: 'number', min: 0 },
  servingWeightUnit: { label: 'Unit', kind: 'text', oneOf: ['g', 'oz', 'ml'] },
  servingSizeValue: { label: 'Amount', kind: 'number', min: 0, isRequired: true },
  servingSizeUnit: { label: 'Name', kind: 'text', isRequired: true },
  ...NUTRIENT_FIELDS,
} as const satisfies Record<string, FieldRule>;

export type CustomFoodField = keyof typeof CustomFoodItemFormValidationSchema;
