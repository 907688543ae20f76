import { rememberedJsonAsync } from '@/lib/storage/rememberedValues';
import { storage } from '@/lib/storage/storage';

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

export const [getLibreConnection, setLibreConnection] =
  rememberedJsonAsync<LibreConnectionState>('LIBRE_CONNECTION');

/** Whether the backend was asked once whether the member's Libre account is linked, after they had put it off. */
export const [, setLibreStatusNewConnectionChecked] = rememberedJsonAsync<boolean>(
  'LIBRE_STATUS_NEW_CONNECTION_CHECKED',
);

/** Earlier versions of the app kept only this of the Libre connection. */
export const [getSkipLibreSetup] = rememberedJsonAsync<boolean>('SKIP_LIBRE_SETUP');
export const deleteSkipLibreSetup = (): void => void storage.remove('SKIP_LIBRE_SETUP');
