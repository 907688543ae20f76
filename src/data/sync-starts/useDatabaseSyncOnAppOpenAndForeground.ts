import { useEffect } from 'react';
import { AppState } from 'react-native';

import { syncDatabaseWithTimeout } from '@/data/dbConfig/syncDatabase';

const sync = () => void syncDatabaseWithTimeout({ forwardsOnly: false });

/** Brings the local data up to date when the signed-in app opens and at each return to it. */
export function useDatabaseSyncOnAppOpenAndForeground(): void {
  useEffect(() => {
    sync();
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && (last === 'inactive' || last === 'background')) sync();
      last = state;
    });
    return () => subscription.remove();
  }, []);
}
