import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType, HealthLogMachineState } from '@/data/gql/enums';
import type { BackendFoodItem, FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { markUnreviewedLogAsReviewed } from '@/data/logs/markUnreviewedLogAsReviewed';
import { successHaptic, warningHaptic } from '@/lib/haptics';
import {
  setPersistedLastUsedDetailedLoggingWithMacrosAddItemsMode,
  setPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from '@/lib/storage/rememberedValues';

import { createInitialState } from './createInitialState';
import { hasItems, type MissingItems, readItemsOf, tellOfMissingItems } from './createMissingItems';
import type { TitleRegeneration } from './createTitleRegeneration';
import type { MealActions } from './LoggingWithMacrosActions';
import type { ItemList, MealItem } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';
import {
  showChangeTimeConfirmationAlert,
  showLegacyLogAlert,
  showTimeChangedBasedOnImageToast,
} from './mealAlerts';
import { cancelSearch } from './searchActions';

const itemsOf = (items: readonly BackendFoodItem[], isForDifferentLog: boolean): MealItem[] =>
  structuredClone(items).map((backendFoodItem) =>
    mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog }),
  );

/** The title of a saved meal, and who wrote it as far as that is known. */
function storedTitle({ entry }: FoodLogWithFoodItems) {
  const logTitle = withoutPlaceholderTitle(entry.title);
  const isEdited = entry.payload?.userEditedTitle ?? undefined;
  if (isEdited === undefined) return { logTitle, logTitleProvenance: logTitle ? 'unknown' : 'ai' } as const;
  return { logTitle, logTitleProvenance: isEdited ? 'member' : 'ai' } as const;
}

export function createMealActions(
  set: SetLoggingState,
  get: GetLoggingState,
  titleRegeneration: TitleRegeneration,
  missingItems: MissingItems,
): MealActions {
  let pendingReset: ReturnType<typeof setTimeout> | undefined;
  let openedMeals = 0;
  const newDraft = () => `meal ${++openedMeals}`;

  function clear(): void {
    clearTimeout(pendingReset);
    pendingReset = undefined;
    // An analysis may still run. Its result must not land in the next meal.
    set({ ...createInitialState(), aiAnalysisApplyToken: get().aiAnalysisApplyToken + 1 });
  }

  /** The last meal is still on view while its screen closes. A screen that opens meanwhile must not lose its own. */
  function finishReset(): void {
    if (pendingReset !== undefined) clear();
  }

  function copyIntoRecipe(items: MealItem[]): void {
    set(({ recipeFormIngredients }) => ({
      recipeFormIngredients: [...recipeFormIngredients, ...items],
      recipeIngredientSelectionOverlayIsVisible: false,
    }));
    successHaptic();
    posthogCaptureMacroTrackingEvent('Recipe Ingredient Added from Past Log');
  }

  async function copyPastMeal(list: ItemList, log: FoodLogWithFoodItems): Promise<void> {
    const isWanted = missingItems.followOpenMeal(list);
    const known = hasItems(log)
      ? log.items
      : await readItemsOf(log).catch((error: unknown) => {
          if (isWanted()) tellOfMissingItems();
          throw error;
        });
    if (!isWanted()) return;
    const items = itemsOf(known, true);
    if (list === 'recipeFormIngredients') return copyIntoRecipe(items);
    const pastTitle = withoutPlaceholderTitle(log.entry.title);
    set(({ logFoodItems, logImageKey, logTitle, logTitleProvenance }) => ({
      logFoodItems: [...logFoodItems, ...items],
      logTitle: [logTitle?.trim(), pastTitle].filter(Boolean).join(', ') || null,
      logTitleProvenance: pastTitle && logTitleProvenance !== 'member' ? 'unknown' : logTitleProvenance,
      logImageKey: log.entry.imageKey ?? logImageKey,
      isReviewingLog: true,
    }));
    successHaptic();
    for (const { name } of items)
      posthogCaptureMacroTrackingEvent('Food Item Added to Log', {
        itemName: name,
        source: FoodItemSourceType.RecentFoods,
        feature: 'copy-past-log',
      });
    posthogCaptureMacroTrackingEvent('Existing Log Copied');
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
      const { entry, isLegacyType, logId, timestamp } = structuredClone(logWithMacros);
      const items = itemsOf(logWithMacros.items, shouldCopy);
      const focusedIndex = logWithMacros.items.findIndex(
        ({ foodItemId }) => foodItemId === focusedFoodItemId,
      );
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
      if (isLegacyType) showLegacyLogAlert(() => get().goToMealDescribe(entry));
      posthogCaptureMacroTrackingEvent('Existing Log Loaded');
      if (entry.machineState === HealthLogMachineState.Unreviewed)
        void markUnreviewedLogAsReviewed({ logId, logTimestamp: timestamp });
    },

    copyPastLog: (list, log) => missingItems.expectItem(copyPastMeal(list, log)),

    setLoggingSource: (loggingSource) => set({ loggingSource }),
    goToReview: () => set({ isReviewingLog: true }),
    goToAddItems: () => set({ isReviewingLog: false }),

    setSelectedAddItemsMode(mode) {
      finishReset();
      if (mode === get().selectedAddItemsMode) return;
      set({ selectedAddItemsMode: mode });
      setPersistedLastUsedDetailedLoggingWithMacrosAddItemsMode(mode);
      setPersistedLastUsedStickyLogType('food');
      setPersistedLastUsedStickyFoodLoggingMethod(mode);
      posthogCaptureMacroTrackingEvent('Add Items Mode Changed', { mode });
    },

    updateLogTitle: (logTitle, { isManualEdit = true } = {}) =>
      set({ logTitle, logTitleProvenance: isManualEdit ? 'member' : 'ai' }),

    updateLogTimestamp({ changedViaTimePicker, timestamp }) {
      set({ logTimestamp: timestamp, logTimestampChangedViaTimePicker: changedViaTimePicker });
      if (changedViaTimePicker) successHaptic();
      posthogCaptureMacroTrackingEvent('Log Timestamp Changed');
    },

    setSelectedLogImage(image) {
      set({ selectedLogImage: image, logImageKey: null });
      posthogCaptureMacroTrackingEvent('Log Image Selected');
      const { derived, logTimestamp, logTimestampChangedViaTimePicker } = get();
      if (image.timestamp === logTimestamp) return;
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
      if (delay) pendingReset = setTimeout(clear, delay);
      else clear();
    },
  };
}
