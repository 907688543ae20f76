import { Image } from 'expo-image';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { cacheClient } from '@/data/backend/cacheClient';
import { leaveBreadcrumb } from '@/lib/instrumentation/breadcrumbs';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

async function freeMemory() {
  const evictedCount = cacheClient.cache.gc().length;
  leaveBreadcrumb('GraphQL garbage collection triggered', { metadata: { evictedCount } });
  try {
    await Image.clearMemoryCache();
    leaveBreadcrumb('Cleared Fast Image Cache');
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    sendErrorReport(new Error(`The image cache could not be cleared: ${reason}`), 'useManagedMemory');
  }
}

/** Gives memory back when the phone runs short of it. */
export function useManagedMemory(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('memoryWarning', () => void freeMemory());
    return () => subscription.remove();
  }, []);
}
