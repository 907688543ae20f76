import type { UserFoodItem } from '@/data/foodItems/userFoods';

/** A bread of the member's own, changed as the test needs it. */
export const sampleUserFood = (fields: Partial<UserFoodItem> = {}): UserFoodItem => ({
  userId: 'ann',
  userFoodItemId: 'bread',
  name: 'Bread',
  displayName: 'Bread',
  macros: { calories: 120 },
  metadata: null,
  sourceProvider: 'USER_FOOD_ITEMS',
  sourceProviderId: null,
  quantity: 2,
  unit: 'slice',
  massGrams: 60,
  ingredients: null,
  barcode: null,
  updatedAt: 0,
  createdAt: 0,
  ...fields,
});
