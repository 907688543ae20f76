import { isRecord } from '@/lib/isRecord';
import type { ServingSize, ServingUnit } from '@/lib/macros/servings';

/** What a provider adds to a food. It is stored with the item and comes back as it was sent, without empty fields. */
export interface FoodItemMetadata {
  isOpenFood?: boolean;
  groupId?: unknown;
  entityType?: unknown;
  hasChildItems?: boolean;
  refCode?: unknown;
  iconUrl?: string;
  servingUnits?: ServingUnit[];
  servingSizes?: ServingSize[];
  /** The food database's own record. */
  rawApiFoodItem?: unknown;
}

const isMetadata = (value: unknown): value is FoodItemMetadata => isRecord(value);

export const readFoodItemMetadata = (stored: unknown): FoodItemMetadata | undefined =>
  isMetadata(stored) ? stored : undefined;

export const isPassioMetadataType = (metadata: unknown): boolean =>
  isMetadata(metadata) && ['isOpenFood', 'groupId', 'entityType'].some((key) => Object.hasOwn(metadata, key));

/** That of the food database. */
export const isNutritionixMetadataType = (metadata: unknown): boolean =>
  isMetadata(metadata) &&
  !isPassioMetadataType(metadata) &&
  Array.isArray(metadata.servingUnits) &&
  Array.isArray(metadata.servingSizes);
