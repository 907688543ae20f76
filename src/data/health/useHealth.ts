/*
 * Holds whether the phone's health store is linked and runs the import, one entry of
 * `healthImportSteps` after the other. When the module loads, `restore` copies the two remembered
 * answers into the state; `runImport` does nothing until `healthPermissionsGiven` is true. A step
 * gets the options of the run and a callback that takes the permission back, on the phone and in
 * the state. A step that rejects ends the run, and the failure shows in the state and through
 * `onError`.
 */
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { createMemberStore } from '@/lib/memberStore';
import { persistedKey } from '@/lib/persisted-state/persistedKey';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { rememberAsking } from '@/platform/health-store/askedByMember';

import type { HealthData } from './HealthData';
import { healthImportSteps } from './healthImportSteps';
import * as remembered from './rememberedPermissions';

/** Kept on this phone once its health store is linked. */
export const HEALTH_CONNECTED_KEY = 'healthConnectedOnDevice';
/** So long a step can be read at least. */
const STEP_MS = 750;

interface RunOptions {
  /** A day to import whole. Without it only what is new comes. */
  defaultDate?: Date;
  showProgress?: boolean;
  reproductiveHealthImportEnabled?: boolean;
  onError?: () => void;
}

interface HealthImportState {
  healthModalShown: boolean;
  /** No import starts without. */
  healthPermissionsGiven: boolean;
  isImportRunning: boolean;
  /** In percent. */
  importProgress: number;
  isImportProgressDisplayed: boolean;
  hasImportError: boolean;
  isImportErrorDisplayed: boolean;
  skipMetrics: (keyof HealthData)[];
  setHealthModalShown: (shown: boolean) => Promise<void>;
  setHealthPermissionsGiven: (given: boolean) => Promise<void>;
  setIsImportErrorDisplayed: (displayed: boolean) => void;
  /** Drops a call while a run is going. Never rejects. */
  runImport: (options?: RunOptions) => Promise<void>;
}

/** The banner that asks the member to connect stays away from now on. */
const rememberConnected = () => AppStorage.setBool(persistedKey(HEALTH_CONNECTED_KEY), true);

function reportFailure(error: unknown): void {
  // A thrown value need not be an Error and may lack a message and a stack, so anything else is
  // logged as JSON.
  if (error instanceof Error)
    logger.error('[HealthDataImportBanner] Error importing health data', {
      errorMessage: error.message,
      error,
      stack: error.stack,
    });
  else
    logger.error('[HealthDataImportBanner] NON-Error importing health data', {
      error: JSON.stringify(error),
    });
}

/** Whether the phone's health store is linked, and how its import goes. */
export const useHealth = createMemberStore<HealthImportState>('health', (set, get) => ({
  healthModalShown: false,
  healthPermissionsGiven: false,
  isImportRunning: false,
  importProgress: 0,
  isImportProgressDisplayed: false,
  hasImportError: false,
  isImportErrorDisplayed: false,
  skipMetrics: [],

  async setHealthModalShown(shown) {
    if (!shown) posthogCapture('Health Import - Health Authorization Requested', { healthRequested: false });
    posthogCapture('Health Import - Auth Modal Shown', { shown });
    // The state changes before the storage write, so the modal does not wait for it.
    set({ healthModalShown: shown });
    if (shown) rememberConnected();
    await remembered.setHealthPermissionsShown(shown);
  },
  async setHealthPermissionsGiven(given) {
    // Stored first: when the write fails, the state keeps its old value and the caller gets the
    // rejection.
    await remembered.setHealthPermissionsGiven(given);
    if (given) rememberConnected();
    set({ healthPermissionsGiven: given });
  },
  setIsImportErrorDisplayed: (displayed) => set({ isImportErrorDisplayed: displayed }),

  async runImport({ onError, showProgress = false, ...options } = {}) {
    // `skipMetrics` is read once here, so a change during a run counts from the next run on.
    const { healthPermissionsGiven, isImportRunning, setHealthPermissionsGiven, skipMetrics } = get();
    // There must be no await between this check and the `set` below. Otherwise two calls in one
    // turn could both pass and start two runs.
    if (isImportRunning || !healthPermissionsGiven) return;
    set({
      isImportRunning: true,
      hasImportError: false,
      isImportErrorDisplayed: false,
      importProgress: 0,
      isImportProgressDisplayed: showProgress,
    });
    const isStillSignedIn = watchSignOut();
    const onPermissionsLost = () => setHealthPermissionsGiven(false);
    try {
      for (const [index, { run }] of healthImportSteps.entries()) {
        // Checked as a step is due, so a sign-out in the middle of one is noticed after that step
        // has ended.
        if (!isStillSignedIn()) return;
        // Counts the step that is about to run: with four steps it reads 25 during the first and
        // 100 during the last.
        set({ importProgress: Math.floor((100 * (index + 1)) / healthImportSteps.length) });
        // A quick step is stretched to 750 ms and a slow one takes as long as it needs. If `run`
        // rejects, the error is thrown at once, without waiting for the delay.
        await Promise.all([run({ ...options, skipMetrics, onPermissionsLost }), delay(STEP_MS)]);
      }
      await delay(STEP_MS);
      set({ isImportRunning: false });
    } catch (error) {
      // A failure after a sign-out is dropped: it is not logged, the state stays untouched and
      // `onError` is not called.
      if (!isStillSignedIn()) return;
      reportFailure(error);
      set({ hasImportError: true, isImportErrorDisplayed: true, isImportRunning: false });
      onError?.();
    }
  },
}));

async function restore(): Promise<void> {
  const [shown, given] = await Promise.all([
    remembered.getHealthPermissionsShown(),
    remembered.getHealthPermissionsGiven(),
  ]);
  // Either answer is enough, as both setters remember the connection too.
  if (shown || given) rememberConnected();
  if (given) await rememberAsking(); // earlier versions of the app did not
  // A missing answer becomes false. Until this line has run, the state holds false for both.
  useHealth.setState({ healthModalShown: Boolean(shown), healthPermissionsGiven: Boolean(given) });
}
// Starts on import and nobody awaits it, so without this catch a failed read would be an unhandled
// rejection.
restore().catch((error: unknown) => sendErrorReport(error, 'useHealth.restore'));
