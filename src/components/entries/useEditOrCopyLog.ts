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
  isOnEntryDetailsScreen: boolean;
}

const tellToWait = (doing: 'editing' | 'copying') =>
  alert('Analyzing', `Please wait until the log has finished analyzing before ${doing} this log.`);

/** Opens a log's logging screen, with the log itself or with a copy of it. What the AI still analyses has to wait. */
export function useEditOrCopyLog({ entry, foodLogWithFoodItems, isOnEntryDetailsScreen }: LogToOpen) {
  const navigateToLogging = useNavigateToLogging();
  const { id, machineState, payload, timestamp, title, type } = entry;
  const isAnalyzing = machineState === HealthLogMachineState.Analyzing;
  const logWithMacros = foodLogWithFoodItems ?? buildFoodLogWithFoodItems({ log: entry, items: [] });

  const edit = () => {
    if (isAnalyzing) {
      posthogCapture('Entry Detail Context Menu - Edit Pressed While Analyzing');
      tellToWait('editing');
      return;
    }
    navigateToLogging({
      id,
      timestamp,
      source: 'edit_entry',
      type,
      waterVolumeOz: getWaterVolumeInFluidOunces(payload),
      screensNumberToPopTo: isOnEntryDetailsScreen ? 2 : 1,
      event: { name: 'Entry Detail Context Menu - Edit Pressed' },
      existingData: { logWithMacros, focusedFoodItemId: null },
    });
  };
  const copy = () => {
    posthogCapture('Entry Detail Context Menu - Copy Pressed');
    const source = 'context_menu_copy_entry';
    if (!isAnyFoodLogType(type)) navigateToLogging({ type, title, timestamp, source });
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
