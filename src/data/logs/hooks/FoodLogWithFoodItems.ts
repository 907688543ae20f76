import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';
import type { GetFoodItemsForLogsQuery } from '@/data/gql/graphql';

/** One item of a saved meal, as the backend keeps it. */
export type BackendFoodItem = GetFoodItemsForLogsQuery['getFoodItemsForLogs'][number];

/** A meal with what was eaten. */
export interface FoodLogWithFoodItems {
  logId: string;
  timestamp: number;
  /** Logged in the older form, without items. */
  isLegacyType: boolean;
  entry: UiEntry;
  /**
   * Empty also while they load, after a failed read and for a meal that was never sent. Whoever writes a meal
   * back must have read its items first.
   */
  items: readonly BackendFoodItem[];
  /** The backend may hold items that have not been read yet, so no sum of them may be shown. */
  areItemsMissing?: boolean;
}

export const buildFoodLogWithFoodItems = ({
  log,
  items,
}: {
  log: UiEntry;
  items: readonly BackendFoodItem[];
}): FoodLogWithFoodItems => ({
  logId: log.id,
  timestamp: log.timestamp,
  isLegacyType: log.type !== HealthLogType.FoodWithMacros,
  entry: log,
  items,
});

/** The line under a meal: its note, or while it is analysed what the member wrote for the AI. */
export function getDisplayableMealDescription(meal?: FoodLogWithFoodItems | null): string | undefined {
  if (!meal) return undefined;
  const { aiDetectionMealDescription, machineState, note } = meal.entry;
  if (machineState === HealthLogMachineState.Complete) return note;
  return aiDetectionMealDescription ? `"${aiDetectionMealDescription}"` : undefined;
}
