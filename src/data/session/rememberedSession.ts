/*
 * Keeps two values of the session in the phone's storage: the disclaimer flag and the time of
 * registration, which is stored as text and parsed when read.
 */
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { rememberedJsonAsync } from '@/lib/storage/rememberedValues';
import { asyncStorage } from '@/platform/asyncStorage';

const REGISTRATION_KEY = 'IN_APP_REGISTRATION_TIMESTAMP';

export const [getDisclaimed, setDisclaimed] = rememberedJsonAsync<boolean>('DISCLAIMED');

/** When the member registered in the app, in epoch milliseconds. */
export async function getInAppRegistrationTimestamp(): Promise<number | null> {
  try {
    // A missing key becomes '' and parses to NaN, as does the text 'null' that the setter writes
    // for null, so both read as null.
    const stored = parseFloat((await asyncStorage.getItem(REGISTRATION_KEY)) ?? '');
    return Number.isFinite(stored) ? stored : null;
  } catch (error) {
    return sendErrorReport(error, 'getInAppRegistrationTimestamp');
  }
}

export const setInAppRegistrationTimestamp = (value: number | null): Promise<void> =>
  asyncStorage.setItem(REGISTRATION_KEY, String(value));
