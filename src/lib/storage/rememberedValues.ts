import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { asyncStorage } from '@/platform/asyncStorage';

import { storage } from './storage';

/** How far the member has come with linking a Libre account. */
export interface LibreConnectionState {
  started: boolean;
  skipped: boolean;
  connected: boolean;
  hasData: boolean;
  connectionRetries: number;
  /** When the account was linked; 0 before. */
  startedTime: number;
  /** What was stored has been read. */
  isRestored: boolean;
}

const REGISTRATION_KEY = 'IN_APP_REGISTRATION_TIMESTAMP';

/** A value that is read and written at once; nothing when it was never stored. */
const text = (key: string) =>
  [() => storage.getString(key), (value: string) => storage.set(key, value)] as const;

/** Null when the value was never stored or cannot be read. */
async function readJson<T>(key: string): Promise<T | null> {
  try {
    return JSON.parse(storage.getString(key) ?? 'null') as T | null;
  } catch {
    return null;
  }
}
const json = <T>(key: string) =>
  [() => readJson<T>(key), async (value: T | null) => storage.set(key, JSON.stringify(value))] as const;

export const [getDisclaimed, setDisclaimed] = json<boolean>('DISCLAIMED');
export const [getHealthPermissionsShown, setHealthPermissionsShown] =
  json<boolean>('HEALTH_PERMISSIONS_SHOWN');
export const [getHealthPermissionsGiven, setHealthPermissionsGiven] =
  json<boolean>('HEALTH_PERMISSIONS_GIVEN');
export const [getLastInAppReviewPromptDate, setLastInAppReviewPromptDate] = json<number>(
  'LAST_IN_APP_REVIEW_PROMPT_DATE',
);

/** Whether the backend was asked once whether the member's Libre account is linked, after they had put it off. */
export const [, setLibreStatusNewConnectionChecked] = json<boolean>('LIBRE_STATUS_NEW_CONNECTION_CHECKED');
/** Earlier versions of the app kept only this of the Libre connection. */
export const [getSkipLibreSetup] = json<boolean>('SKIP_LIBRE_SETUP');
export const deleteSkipLibreSetup = (): void => void storage.remove('SKIP_LIBRE_SETUP');
export const [getLibreConnection, setLibreConnection] = json<LibreConnectionState>('LIBRE_CONNECTION');

export const [getPersistedLastUsedStickyLogType, setPersistedLastUsedStickyLogType] =
  text('LAST_USED_LOG_TYPE');
export const [getPersistedLastUsedStickyFoodLoggingMethod, setPersistedLastUsedStickyFoodLoggingMethod] =
  text('LAST_USED_FOOD_LOGGING_METHOD');
/** Whether the member logged a quick meal with a photo or in words last. */
export const [
  getPersistedLastUsedQuickLoggingWithMacrosMode,
  setPersistedLastUsedQuickLoggingWithMacrosMode,
] = text('LAST_USED_QUICK_LOGGING_WITH_MACROS_MODE');
export const [, setPersistedLastUsedDetailedLoggingWithMacrosAddItemsMode] = text(
  'LAST_USED_DETAILED_LOGGING_WITH_MACROS_ADD_ITEMS_MODE',
);
export const [
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode,
  setPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode,
] = text('LAST_USED_DETAILED_LOGGING_WITH_MACROS_RECENT_TAB_MODE');
export const [
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode,
  setPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode,
] = text('LAST_USED_DETAILED_LOGGING_WITH_MACROS_RECENT_TAB_SORT_MODE');

/** Whether the assistant's window was last left at its full height. */
export const getConversationalModalMaximizedPreference = () =>
  storage.getBoolean('CONVERSATIONAL_MODAL_MAXIMIZED');
export const setConversationalModalMaximizedPreference = (isMaximized: boolean) =>
  storage.set('CONVERSATIONAL_MODAL_MAXIMIZED', isMaximized);

/** When the member registered in the app, in epoch milliseconds. */
export async function getInAppRegistrationTimestamp(): Promise<number | null> {
  try {
    const stored = parseFloat((await asyncStorage.getItem(REGISTRATION_KEY)) ?? '');
    return Number.isFinite(stored) ? stored : null;
  } catch (error) {
    return sendErrorReport(error, 'getInAppRegistrationTimestamp');
  }
}

export const setInAppRegistrationTimestamp = (value: number | null): Promise<void> =>
  asyncStorage.setItem(REGISTRATION_KEY, String(value));
