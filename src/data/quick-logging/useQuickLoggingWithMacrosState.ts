/*
 * Holds the one quick meal that is being entered, and saves it. `startNewLog` puts a fresh state
 * with the chosen mode in place, the setters fill in photo, description and time, and `createLog`
 * reads the state back and hands it to the save function of the mode. `reset` returns to the
 * initial state, at once or after a delay; it shares its replacement step with `startNewLog`,
 * which thereby cancels a reset that is still waiting. The derived getters tell whether something
 * has been entered that could be lost.
 */
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import type { NutrientsProvider } from '@/data/gql/enums';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { errorHaptic, successHaptic, warningHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { createMemberStore } from '@/lib/memberStore';

import { showModeChangeAlertWithExistingData } from './quickLogAlerts';
import type { QuickLogMode } from './quickLogModes';
import { rememberQuickLogMode } from './rememberQuickLogMode';
import { type QuickLogSource, saveDescribeQuickLog, saveImageDetectQuickLog } from './saveQuickLog';

interface QuickLogData {
  mealDescription: string;
  image: LogImageInfo | null;
  /**
   * The reference for `logTimestampWasChanged`; `updateLogTimestamp` leaves it alone.
   */
  sessionStartTimestamp: number;
  logTimestamp: number;
  logTimestampChangedViaTimePicker: boolean;
  isSavingLog: boolean;
  isShowingLogTimePicker: boolean;
  onboardingVideoIsVisible: boolean;
  /**
   * Decides which input is saved and which one counts as unsaved. The input of the other mode
   * stays in the state but is ignored.
   */
  selectedMode: QuickLogMode;
  /** A quick log has been started. */
  isInitialized: boolean;
  loggingSource: QuickLogSource;
}

interface QuickLogActions {
  setMealDescription(mealDescription: string): void;
  setImage(image: LogImageInfo | null): void;
  setSelectedMode(mode: QuickLogMode): void;
  updateLogTimestamp(change: { timestamp: number; changedViaTimePicker: boolean }): void;
  showLogTimePicker(): void;
  hideLogTimePicker(): void;
  showOnboardingVideo(): void;
  hideOnboardingVideo(): void;
  setLoggingSource(source: QuickLogSource): void;
  startNewLog(selectedMode: QuickLogMode): void;
  /** Saves the meal on the phone. Rejects when that fails; the member has been told by then. */
  createLog(by: { userId: string; provider: NutrientsProvider }): Promise<void>;
  /**
   * Without a delay the state is replaced at once; a delay of 0 still goes through a timer.
   */
  reset(options?: { delay?: number }): void;
  derived: {
    readonly logTimestampWasChanged: boolean;
    readonly hasUnsavedChanges: boolean;
    readonly showAlertBeforeChangingModes: boolean;
  };
}

function createInitialState(): QuickLogData {
  // Read once for both timestamps. Two readings could differ by a millisecond, and an untouched
  // log would then count as changed.
  const now = Date.now();
  return {
    mealDescription: '',
    image: null,
    sessionStartTimestamp: now,
    logTimestamp: now,
    logTimestampChangedViaTimePicker: false,
    isSavingLog: false,
    isShowingLogTimePicker: false,
    onboardingVideoIsVisible: false,
    selectedMode: 'imageDetect',
    isInitialized: false,
    loggingSource: 'not_yet_determined',
  };
}

const track = posthogCaptureMacroTrackingEvent;

/** The quick meal that is logged: one photo or one description, and when it was eaten. */
export const useQuickLoggingWithMacrosState = createMemberStore<QuickLogData & QuickLogActions>(
  'quickMealLogging',
  (set, get) => {
    // At most one delayed reset is waiting. The timer lives outside the state, so setting or
    // clearing it changes nothing for subscribers.
    let pendingReset: ReturnType<typeof setTimeout> | undefined;

    /** The last meal is still on view while its screen closes. A screen that opens meanwhile must not lose its own. */
    function replaceState(changes?: Partial<QuickLogData>): void {
      clearTimeout(pendingReset);
      set({ ...createInitialState(), ...changes });
    }

    // Reads the state at the moment of saving. A description goes out without the photo, and a
    // photo without the description; the photo may be null here, as nothing checks it before.
    const save = ({ userId, provider }: { userId: string; provider: NutrientsProvider }) => {
      const { image, loggingSource: source, logTimestamp, mealDescription, selectedMode } = get();
      const log = { logTimestamp, provider, source };
      return selectedMode === 'aiDescribe'
        ? saveDescribeQuickLog({ ...log, mealDescription })
        : saveImageDetectQuickLog({ ...log, selectedImage: image, userId });
    };

    return {
      ...createInitialState(),
      setMealDescription: (mealDescription) => set({ mealDescription }),
      setImage: (image) => set({ image }),
      setSelectedMode(mode) {
        const { derived, selectedMode } = get();
        if (mode === selectedMode) return;
        // Looks only at the mode being left: with a photo taken in `imageDetect` the alert opens,
        // but with an empty description in `aiDescribe` it does not, even if a photo is still
        // held.
        if (derived.showAlertBeforeChangingModes) {
          track('Mode Change Alert Opened', { mode });
          warningHaptic();
          showModeChangeAlertWithExistingData(selectedMode);
        }
        // The switch doesn't wait for an answer to the alert, which is given the mode that was
        // left. Neither input is cleared here.
        set({ selectedMode: mode });
        rememberQuickLogMode(mode);
        track('Add Items Mode Changed', { mode });
      },
      updateLogTimestamp({ changedViaTimePicker, timestamp }) {
        set({ logTimestamp: timestamp, logTimestampChangedViaTimePicker: changedViaTimePicker });
        // Changes that come from elsewhere than the picker stay without a haptic.
        if (changedViaTimePicker) successHaptic();
        track('Log Timestamp Changed');
      },
      showLogTimePicker() {
        set({ isShowingLogTimePicker: true });
        track('Log Time Picker Opened');
      },
      hideLogTimePicker() {
        set({ isShowingLogTimePicker: false });
        track('Log Time Picker Closed');
      },
      showOnboardingVideo() {
        set({ onboardingVideoIsVisible: true });
        track('Onboarding Video Opened', { mode: get().selectedMode });
      },
      hideOnboardingVideo() {
        set({ onboardingVideoIsVisible: false });
        track('Onboarding Video Closed');
      },
      setLoggingSource: (loggingSource) => set({ loggingSource }),
      startNewLog(selectedMode) {
        // Replaces everything, so photo, description and times of an earlier log are gone, and
        // both timestamps start from now.
        replaceState({ selectedMode, isInitialized: true });
        rememberQuickLogMode(selectedMode);
        track('New Log Started');
      },
      async createLog(by) {
        const { isSavingLog, loggingSource: source, selectedMode: mode } = get();
        // No await stands between this check and setting the flag, so a second tap can't slip in
        // between. The skipped call resolves without saving and without an error.
        if (isSavingLog) {
          logger.warn(
            '[useQuickLoggingWithMacrosState.createLog] called while already saving a log, skipping',
          );
          return;
        }
        set({ isSavingLog: true });
        track('Create Log Initiated', { mode, source });
        try {
          await save(by);
          successHaptic();
          track('Create Log Success', { mode });
        } catch (error) {
          const message = error instanceof Error ? error.message : 'Unknown error';
          logger.error('Error creating quick meal log with macros', { message });
          errorHaptic();
          // Passed on so that the caller doesn't go on as after a success. The input stays in the
          // state, which allows another try.
          throw error;
        } finally {
          // Runs after success and failure alike; if the flag stayed set, later calls would be
          // skipped.
          set({ isSavingLog: false });
        }
      },
      reset({ delay } = {}) {
        // A newer reset takes the place of a waiting one, so two timers never run side by side.
        clearTimeout(pendingReset);
        if (delay === undefined) replaceState();
        else pendingReset = setTimeout(replaceState, delay);
      },
      derived: {
        // The getters call `get()` when they are read, so they follow the current state and need
        // no update of their own.
        get logTimestampWasChanged() {
          const { logTimestamp, sessionStartTimestamp } = get();
          return logTimestamp !== sessionStartTimestamp;
        },
        // A changed time alone is enough here, though it opens no alert when the mode changes,
        // since the time is kept for both modes.
        get hasUnsavedChanges() {
          const { logTimestampWasChanged, showAlertBeforeChangingModes } = get().derived;
          return logTimestampWasChanged || showAlertBeforeChangingModes;
        },
        /** The mode in use has been given something. */
        get showAlertBeforeChangingModes() {
          const { image, mealDescription, selectedMode } = get();
          return selectedMode === 'aiDescribe' ? mealDescription !== '' : image !== null;
        },
      },
    };
  },
);
