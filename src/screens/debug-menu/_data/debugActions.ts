/*
 * Carries out single debug actions on local storage or on the member's remote values and tells the
 * outcome in a toast. The two asynchronous ones catch what their requests throw, so a button can
 * start them without waiting for the promise.
 */
import {
  CELEBRATION_DEBUG_ALWAYS_SHOW_KEY,
  CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX,
} from '@/data/check-ins/checkInCelebrationKeys';
import { NEW_INSIGHT_REFERENCE_TIMESTAMP_KEY } from '@/data/insights/newInsight';
import { setRemoteValue } from '@/data/user/setRemoteValue';
import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { persistedKey } from '@/lib/persisted-state/persistedKey';
import { AppStorage } from '@/lib/storage/AppStorage';
import { storage } from '@/lib/storage/storage';

/** Asks for new recommendations and tells how it went, also when the menu is closed meanwhile. */
export async function refreshRecommendations(create: () => Promise<unknown>): Promise<void> {
  try {
    // A falsy answer counts as a failure even though nothing was thrown, so create has to resolve
    // to something truthy on success.
    if (await create())
      Toast.show({
        text1: 'Recommendations updated!',
        text2: 'New recommendations have been generated',
      });
    else
      Toast.show({
        text1: 'Recommendations update failed',
        text2: 'Feature flag may be disabled or request failed',
      });
  } catch (error) {
    Toast.show({
      text1: 'Error updating recommendations',
      text2: error instanceof Error ? error.message : 'Unknown error',
    });
  }
}

/** Lets the check-ins of every day be celebrated once more. */
export function clearCelebrationStates(): void {
  // The list is complete before the first removal, so the toast can count it afterwards. Without a
  // matching key it reports 0.
  const keys = storage.getAllKeys().filter((key) => key.startsWith(CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX));
  keys.forEach(AppStorage.removeItem);
  Toast.show({
    text1: 'Celebration storage cleared!',
    text2: `Removed ${keys.length} stored celebration states`,
  });
}

export function switchConstantCelebration(): void {
  // A falsy stored value becomes true and the reverse. The toast describes the new state, not the
  // one before the press.
  const isOn = !AppStorage.getBool(CELEBRATION_DEBUG_ALWAYS_SHOW_KEY);
  AppStorage.setBool(CELEBRATION_DEBUG_ALWAYS_SHOW_KEY, isOn);
  Toast.show({
    text1: isOn ? 'Every check-in is celebrated' : 'Check-ins are celebrated once a day',
    text2: isOn ? 'Press again to go back to once a day' : undefined,
  });
}

/** The card of the baseline comes back, once the member is loaded anew. */
export async function resetBaselineCompletion(): Promise<void> {
  try {
    // Success is announced only once the remote value is set. A failure goes to the error report
    // and shows no toast.
    await setRemoteValue('baseline_completion_seen', {});
    Toast.show({
      text1: 'Baseline completion seen reset!',
      text2: 'The baseline card will show again if conditions are met',
    });
  } catch (error) {
    sendErrorReport(error, 'resetBaselineCompletion');
  }
}

export function showLastInsightsAsNew(): void {
  // The entry is addressed through persistedKey, as the bare constant is not the key that is
  // removed here.
  AppStorage.removeItem(persistedKey(NEW_INSIGHT_REFERENCE_TIMESTAMP_KEY));
  Toast.show({ text1: 'Insights of the last 24 hours count as new' });
}
