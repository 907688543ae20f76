import type { BackendFoodItem } from '@/data/logs/hooks/FoodLogWithFoodItems';

/** An apple in a saved meal, changed as the test needs it. */
export const sampleFoodItem = (fields: Partial<BackendFoodItem> = {}): BackendFoodItem => ({
  foodItemId: 'apple',
  logId: 'log',
  displayName: 'Apple',
  name: 'Apple',
  ingredients: null,
  macros: { calories: 95, protein: 0.5, fat: 0.3, carbs: 25 },
  metadata: null,
  provider: 'NUTRITIONIX',
  providerId: 'apple',
  sourceType: 'TEXT_SEARCH',
  unit: 'medium',
  quantity: 1,
  barcode: null,
  massGrams: 182,
  ...fields,
});
