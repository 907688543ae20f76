/*
 * Saves the open meal as a new log, saves changes to a stored one, or deletes it, each through a
 * mutation that the caller passes in. The work runs inside whileSaving, which keeps isSavingLog
 * set until it ends or throws. A meal is read from the store only after its outstanding foods have
 * been waited for, and is then turned into the input of the mutation. Haptics and success events
 * follow the mutation, so an error skips them and reaches the caller.
 */
import {
  analyticsForAddLogEvent,
  analyticsForEditLogEvent,
  posthogCaptureMacroTrackingEvent,
} from '@/data/foodItems/mealAnalytics';
import {
  getFoodLogInputsForCreate,
  getFoodLogInputsForUpdate,
  getUserEditedTitleForMutation,
} from '@/data/foodItems/mealInputs';
import { successHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';

import type { MissingItems } from './createMissingItems';
import { getImageKeyForLogMutation } from './getImageKeyForLogMutation';
import type { SavingActions } from './LoggingWithMacrosActions';
import type { MealItem } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

function countBySource(items: readonly MealItem[]): Record<string, number> {
  const counts: Record<string, number> = {};
  // Items without a source are left out, so the counts can add up to less than the number of
  // foods: BARCODE, BARCODE and none give { BARCODE: 2 }.
  for (const { source } of items) if (source) counts[source] = (counts[source] ?? 0) + 1;
  return counts;
}

export function createSavingActions(
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): SavingActions {
  /** Nobody can leave while it is set, so it must end with whatever happens. */
  async function whileSaving(save: () => Promise<void>): Promise<void> {
    set({ isSavingLog: true });
    try {
      await save();
    } finally {
      set({ isSavingLog: false });
    }
  }

  async function mealToSave(userId: string) {
    // Wait first, read afterwards: foods that arrive during the wait have to be in the save. The
    // fields are then taken together, and what is set in the store while the image key is awaited
    // no longer reaches this save.
    await missingItems.waitForItems();
    const { logFoodItems, logImageKey, logTimestamp, logTitle, logTitleProvenance, selectedLogImage } = get();
    return {
      foodItems: logFoodItems,
      logTimestamp,
      title: logTitle,
      userEditedTitle: getUserEditedTitleForMutation(logTitleProvenance),
      imageKey: await getImageKeyForLogMutation({ userId, logImageKey, selectedImage: selectedLogImage }),
    };
  }

  // Returns the stored log only if it has an id; an empty id counts as missing. The action goes
  // into the log line and the other text into the error, as in 'No log id found while deleting'.
  function getSavedMeal(action: string, doing: string) {
    const fail = (missing: string, message: string): never => {
      logger.error(`[useLoggingWithMacrosState.${action}] No ${missing} found`);
      throw new Error(`No ${message} found while ${doing}`);
    };
    const log = get().existingData?.log ?? fail('existing data', 'existing log data');
    return log.id ? log : fail('log id', 'log id');
  }

  return {
    async createLog(userId, mutation) {
      // A second tap during a save would create the meal twice. The check holds because
      // whileSaving sets the flag before anything is awaited.
      if (get().isSavingLog) {
        logger.warn('[useLoggingWithMacrosState.createLog] called while already saving a log, skipping');
        return;
      }
      performanceMark(PERFORMANCE_MARK.SAVE_LOG_WITH_MACROS);
      await whileSaving(async () => {
        // Read before the waiting starts, so draft and source are those of the meal at the moment
        // the save began. The food count of this first event can differ from the one sent on
        // success, which counts what was really sent.
        const { derived, draft, loggingSource: source } = get();
        posthogCaptureMacroTrackingEvent('Create Log Initiated', {
          foodItemsCount: derived.logFoodItemsCount,
          source,
        });
        const meal = await mealToSave(userId);
        const input = getFoodLogInputsForCreate(meal);
        await mutation.mutateAsync({ draft, meal: input });
        successHaptic();
        posthogCaptureMacroTrackingEvent('Create Log Succeeded', {
          source,
          foodItemsCount: input.items.length,
          itemCountBySource: countBySource(meal.foodItems),
        });
        analyticsForAddLogEvent(input, source);
      });
    },

    saveUpdatedLog: (userId, mutation) =>
      whileSaving(async () => {
        const { derived, loggingSource: source } = get();
        posthogCaptureMacroTrackingEvent('Save Updated Log Initiated', {
          foodItemsCount: derived.logFoodItemsCount,
          source,
        });
        // Comes before the wait for foods and image, so a meal that was never stored fails early.
        // The timestamp is the stored one, not the one the member may have just picked.
        const { id: logId, timestamp: previousLogTimestamp } = getSavedMeal('updateLog', 'updating');
        const input = getFoodLogInputsForUpdate({ ...(await mealToSave(userId)), logId });
        // A photo that was left as it was may have got another key with its upload: the stored meal knows.
        const keepsPhoto = input.imageKey === (get().existingData?.log.imageKey ?? null);
        // An unchanged photo is sent as undefined, any other value as it is: stored 'a' with input
        // 'a' sends undefined, stored 'a' with input null sends null, which keeps a removal apart
        // from no change.
        const updatedLogInput = { ...input, imageKey: keepsPhoto ? undefined : input.imageKey };
        await mutation.mutateAsync({ updatedLogInput, previousLogTimestamp });
        successHaptic();
        posthogCaptureMacroTrackingEvent('Save Updated Log Succeeded', {
          foodItemsCount: updatedLogInput.items.length,
          source,
        });
        analyticsForEditLogEvent(updatedLogInput, source);
      }),

    deleteLog: (mutation) =>
      whileSaving(async () => {
        posthogCaptureMacroTrackingEvent('Delete Log Initiated');
        // Deleting uses the stored time even if the member has picked another one without saving
        // it.
        const { id: logId, timestamp: logTimestamp } = getSavedMeal('deleteLog', 'deleting');
        await mutation.mutateAsync({ logId, logTimestamp });
        successHaptic();
        posthogCaptureMacroTrackingEvent('Delete Log Succeeded');
      }),
  };
}
