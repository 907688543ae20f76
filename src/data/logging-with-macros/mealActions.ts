/*
 * Builds the actions that open, edit and close the meal held in the logging store. Opening a meal,
 * new or stored, first finishes a delayed reset, then restarts the helpers for titles and missing
 * items and writes the meal's fields under a fresh draft name. The edits in between are mostly
 * plain writes to the store. Closing stops the search and puts the initial state back, at once or
 * after a delay. The timer for that delay is shared by the actions made here, so an opening meal
 * can bring the reset forward.
 */
import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { markUnreviewedLogAsReviewed } from '@/data/entries/markUnreviewedLogAsReviewed';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { successHaptic, warningHaptic } from '@/lib/haptics';
import { rememberedText } from '@/lib/storage/rememberedValues';
import {
  setPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from '@/navigation/core/lastLogging';

import { createCopyPastLog, itemsOf } from './copyPastLog';
import { createInitialState } from './createInitialState';
import type { MissingItems } from './createMissingItems';
import type { TitleRegeneration } from './createTitleRegeneration';
import type { MealActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';
import {
  showChangeTimeConfirmationAlert,
  showLegacyLogAlert,
  showTimeChangedBasedOnImageToast,
} from './mealAlerts';
import { cancelSearch } from './searchActions';

const [, setPersistedLastUsedDetailedLoggingWithMacrosAddItemsMode] = rememberedText(
  'LAST_USED_DETAILED_LOGGING_WITH_MACROS_ADD_ITEMS_MODE',
);

/** The title of a saved meal, and who wrote it as far as that is known. */
function storedTitle({ entry }: FoodLogWithFoodItems) {
  const logTitle = withoutPlaceholderTitle(entry.title);
  const isEdited = entry.payload?.userEditedTitle ?? undefined;
  // Without a stored flag the writer of a title is unknown, but a title that comes back empty
  // counts as 'ai'. A flag of null is treated like a missing one; true gives 'member' and false
  // gives 'ai'.
  if (isEdited === undefined) return { logTitle, logTitleProvenance: logTitle ? 'unknown' : 'ai' } as const;
  return { logTitle, logTitleProvenance: isEdited ? 'member' : 'ai' } as const;
}

export function createMealActions(
  set: SetLoggingState,
  get: GetLoggingState,
  titleRegeneration: TitleRegeneration,
  missingItems: MissingItems,
): MealActions {
  // Holds a timer from the moment a delayed reset is scheduled until it runs or is brought
  // forward. finishReset reads it to know whether old state still has to go.
  let pendingReset: ReturnType<typeof setTimeout> | undefined;
  // Only counts up, also across resets, so the drafts are 'meal 1', 'meal 2' and so on, and two
  // meals opened here do not share a name.
  let openedMeals = 0;
  const newDraft = () => `meal ${++openedMeals}`;

  function clear(): void {
    // finishReset can get here before the timer has fired. Left running, it would wipe the meal
    // that is opened next.
    clearTimeout(pendingReset);
    pendingReset = undefined;
    // An analysis may still run. Its result must not land in the next meal.
    set({ ...createInitialState(), aiAnalysisApplyToken: get().aiAnalysisApplyToken + 1 });
  }

  /** The last meal is still on view while its screen closes. A screen that opens meanwhile must not lose its own. */
  function finishReset(): void {
    if (pendingReset !== undefined) clear();
  }

  return {
    startNewLog(timestamp = Date.now()) {
      finishReset();
      titleRegeneration.reset(0);
      missingItems.openMeal();
      set({
        draft: newDraft(),
        existingData: undefined,
        unreadItems: null,
        logFoodItems: [],
        logTitle: null,
        logTitleProvenance: 'ai',
        logTimestamp: timestamp,
        logTimestampChangedViaTimePicker: false,
        logImageKey: null,
        selectedLogImage: null,
        isReviewingLog: false,
      });
    },

    setExistingData({ focusedFoodItemId, logWithMacros, shouldCopy = false }) {
      finishReset();
      // A deep copy, so the entry that goes into the store shares no objects with the caller's
      // meal.
      const { entry, isLegacyType, logId, timestamp } = structuredClone(logWithMacros);
      const items = itemsOf(logWithMacros.items, shouldCopy);
      // The position is found in the given items and then used on the new list, so itemsOf has to
      // keep order and length. Without a match it is -1, items[-1] is undefined, and the focused
      // item becomes null.
      const focusedIndex = logWithMacros.items.findIndex(
        ({ foodItemId }) => foodItemId === focusedFoodItemId,
      );
      // The title helper starts from the number of foods the meal opens with. A new or closed meal
      // starts from 0.
      titleRegeneration.reset(items.length);
      set({
        draft: newDraft(),
        existingData: shouldCopy ? undefined : { log: entry, items },
        unreadItems: null,
        previousAiDescribeMealDescription: entry.aiDetectionMealDescription ?? '',
        logFoodItems: items,
        logTimestamp: shouldCopy ? Date.now() : timestamp,
        logTimestampChangedViaTimePicker: false,
        ...storedTitle(logWithMacros),
        logImageKey: entry.imageKey ?? null,
        selectedLogImage: null,
        focusedLogFoodItem: structuredClone(items[focusedIndex]) ?? null,
        isReviewingLog: true,
      });
      missingItems.openMeal(logWithMacros, shouldCopy);
      // The meal is already loaded when the alert appears, so declining leaves it open as it is.
      // The store is read again on confirming.
      if (isLegacyType) showLegacyLogAlert(() => get().goToMealDescribe(entry));
      posthogCaptureMacroTrackingEvent('Existing Log Loaded');
      // Not awaited, so the meal opens without waiting for it. The stored meal is marked with its
      // own time even when it is only being copied and the draft has the current time.
      if (entry.machineState === HealthLogMachineState.Unreviewed)
        void markUnreviewedLogAsReviewed({ logId, logTimestamp: timestamp });
    },

    copyPastLog: createCopyPastLog(set, missingItems),

    setLoggingSource: (loggingSource) => set({ loggingSource }),
    // A product that is still being looked up would open over the meal.
    goToReview: () => set({ isReviewingLog: true, detectedBarcode: null }),
    goToAddItems: () => set({ isReviewingLog: false }),

    setSelectedAddItemsMode(mode) {
      finishReset();
      // Choosing the mode already in use stores nothing and sends no event. The comparison comes
      // after finishReset, because a reset may change the mode it compares with.
      if (mode === get().selectedAddItemsMode) return;
      set({ selectedAddItemsMode: mode });
      setPersistedLastUsedDetailedLoggingWithMacrosAddItemsMode(mode);
      setPersistedLastUsedStickyLogType('food');
      setPersistedLastUsedStickyFoodLoggingMethod(mode);
      posthogCaptureMacroTrackingEvent('Add Items Mode Changed', { mode });
    },

    // A title counts as the member's own unless the caller passes isManualEdit as false.
    updateLogTitle: (logTitle, { isManualEdit = true } = {}) =>
      set({ logTitle, logTitleProvenance: isManualEdit ? 'member' : 'ai' }),

    updateLogTimestamp({ changedViaTimePicker, timestamp }) {
      set({ logTimestamp: timestamp, logTimestampChangedViaTimePicker: changedViaTimePicker });
      if (changedViaTimePicker) successHaptic();
      posthogCaptureMacroTrackingEvent('Log Timestamp Changed');
    },

    setSelectedLogImage(image) {
      // The old key belongs to the photo that was there before, so it goes in the same write that
      // brings the new one.
      set({ selectedLogImage: image, logImageKey: null });
      posthogCaptureMacroTrackingEvent('Log Image Selected');
      const { derived, logTimestamp, logTimestampChangedViaTimePicker } = get();
      if (image.timestamp === logTimestamp) return;
      // A meal that is not stored yet, with a time nobody picked by hand, takes the photo's time
      // without asking: logTimestamp 1000 and image.timestamp 400 give 400 and a toast. An
      // existing meal or a hand-picked time is changed only after the member agrees. The photo is
      // kept in either case.
      if (derived.mode !== 'existing' && !logTimestampChangedViaTimePicker) {
        set({ logTimestamp: image.timestamp });
        showTimeChangedBasedOnImageToast(image.timestamp);
        return;
      }
      warningHaptic();
      showChangeTimeConfirmationAlert({
        timeWasAdjustedViaTimePicker: logTimestampChangedViaTimePicker,
        onConfirmed() {
          successHaptic();
          // The time now comes from the photo, no longer from the picker. In a meal not yet
          // stored, a later photo may therefore change it again without a question.
          set({ logTimestamp: image.timestamp, logTimestampChangedViaTimePicker: false });
        },
      });
    },

    removeLogImage: () => set({ logImageKey: null, selectedLogImage: null }),
    showCamera: (cameraShownSource) => set({ cameraIsVisible: true, cameraShownSource }),
    hideCamera: () => set({ cameraIsVisible: false }),
    showLogTimePicker: () => set({ isShowingLogTimePicker: true }),
    hideLogTimePicker: () => set({ isShowingLogTimePicker: false }),
    showOnboardingVideo: () => set({ onboardingVideoIsVisible: true }),
    hideOnboardingVideo: () => set({ onboardingVideoIsVisible: false }),

    reset({ delay } = {}) {
      cancelSearch();
      titleRegeneration.reset(0);
      missingItems.openMeal();
      clearTimeout(pendingReset);
      // Only the store's fields wait for the delay; the search and the helpers have stopped
      // already. A second call replaces the first timer, and a delay of 0 clears at once.
      if (delay) pendingReset = setTimeout(clear, delay);
      else clear();
    },
  };
}
