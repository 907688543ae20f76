import type { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import type { Macros } from '@/lib/macros/Macros';
import type { ServingSize, ServingUnit } from '@/lib/macros/servings';

import type { FoodItemMetadata } from './foodItemMetadata';

/** One food while a meal, a recipe or a food of the member's own is put together, wherever it came from. */
export interface FoodItemResult {
  /** Given when the food enters a meal. */
  id?: string;
  /** The backend's id of an item that the saved meal already has. */
  publicId?: string;
  provider: NutrientsProvider;
  providerId: string;
  name: string;
  brand?: string;
  /** Of the present serving. */
  macros: Macros;
  serving: { quantity: number; unit: string; massGrams?: number };
  servingUnits: ServingUnit[];
  servingSizes: ServingSize[];
  /** How the food came into the meal. */
  source?: FoodItemSourceType;
  /** What an analysis proposes as the source. */
  sourceType?: FoodItemSourceType;
  metadata?: FoodItemMetadata;
  barcode?: string;
  ingredientsDescription?: string;
  iconUrl?: string;
  /** Its data is credited to Open Food Facts. */
  isOpenFood: boolean;
  hasChildItems: boolean;
  /** A food in general, such as an apple, not a product of some brand. */
  isCommonFood?: boolean;
  /** Found by an instant search, so its nutrients are still to be asked for. */
  isPartialResult?: boolean;
  conversionError?: 'unit_not_convertible';
}
