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

const isRecord = (value: unknown): value is FoodItemMetadata => typeof value === 'object' && value !== null;

export const readFoodItemMetadata = (stored: unknown): FoodItemMetadata | undefined =>
  isRecord(stored) ? stored : undefined;

export const isPassioMetadataType = (metadata: unknown): boolean =>
  isRecord(metadata) && ['isOpenFood', 'groupId', 'entityType'].some((key) => Object.hasOwn(metadata, key));

/** That of the food database. */
export const isNutritionixMetadataType = (metadata: unknown): boolean =>
  isRecord(metadata) &&
  !isPassioMetadataType(metadata) &&
  Array.isArray(metadata.servingUnits) &&
  Array.isArray(metadata.servingSizes);
