/*
 * Prepares the two ways into the logging screen from an existing log and returns them as `edit`
 * and `copy`. Both read the same entry and share the wait message, but they treat a log under
 * analysis differently: `edit` refuses every such log, `copy` only food logs.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';
import { buildFoodLogWithFoodItems, type FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { getWaterVolumeInFluidOunces } from '@/data/water/waterVolumes';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';
import { alert } from '@/platform/alert';

interface LogToOpen {
  entry: UiEntry;
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  isOnEntryDetailsScreen?: boolean;
  /** Where it was asked for, in the analytics. */
  place?: keyof typeof SOURCES;
}

/**
 * The keys begin the names of the edit events, and the values are the sources that the logging
 * screen is opened with.
 */
const SOURCES = {
  'Entry Detail Context Menu': 'edit_entry',
  'Zone Entries List': 'zone_entries_list_swipe',
  'Meal review': 'meal_review',
} as const;

const tellToWait = (doing: 'editing' | 'copying') =>
  alert('Analyzing', `Please wait until the log has finished analyzing before ${doing} this log.`);

/** Opens a log's logging screen, with the log itself or with a copy of it. What the AI still analyses has to wait. */
export function useEditOrCopyLog({
  entry,
  foodLogWithFoodItems,
  isOnEntryDetailsScreen = false,
  place = 'Entry Detail Context Menu',
}: LogToOpen) {
  const navigateToLogging = useNavigateToLogging();
  const { id, machineState, note, payload, timestamp, title, type } = entry;
  const isAnalyzing = machineState === HealthLogMachineState.Analyzing;
  // Where the caller has no foods at hand, the entry is wrapped with an empty list, so both
  // actions have an object to pass on.
  const logWithMacros = foodLogWithFoodItems ?? buildFoodLogWithFoodItems({ log: entry, items: [] });

  const edit = () => {
    if (isAnalyzing) {
      posthogCapture(`${place} - Edit Pressed While Analyzing`);
      tellToWait('editing');
      return;
    }
    // From the details page `screensNumberToPopTo` is 2, from elsewhere 1.
    navigateToLogging({
      id,
      timestamp,
      source: SOURCES[place],
      type,
      waterVolumeOz: getWaterVolumeInFluidOunces(payload),
      screensNumberToPopTo: isOnEntryDetailsScreen ? 2 : 1,
      event: { name: `${place} - Edit Pressed` },
      existingData: { logWithMacros, focusedFoodItemId: null },
    });
  };
  const copy = () => {
    posthogCapture('Entry Detail Context Menu - Copy Pressed');
    const source = 'context_menu_copy_entry';
    // This check comes before the one for analysis, so a log that is not food is copied at once.
    // An empty title falls back to the note. No id is passed, unlike in `edit`.
    if (!isAnyFoodLogType(type)) navigateToLogging({ type, title: title || note, timestamp, source });
    else if (isAnalyzing) tellToWait('copying');
    else
      navigateToLogging({
        type: HealthLogType.FoodWithMacros,
        existingData: { logWithMacros, shouldCopy: true, focusedFoodItemId: null },
        source,
      });
  };
  return { edit, copy };
}
