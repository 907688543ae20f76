/*
 * Answers a memory warning by collecting garbage in the GraphQL cache and then emptying the image
 * memory cache, with a breadcrumb after each step.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { leaveBreadcrumb } from '@/lib/instrumentation/breadcrumbs';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { onMemoryWarning } from '@/platform/memoryWarning';

async function freeMemory() {
  // gc returns the ids of the objects it removed, hence the length.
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
  // What onMemoryWarning returns becomes the effect's cleanup, and the empty list keeps it to one
  // subscription per mount.
  useEffect(() => onMemoryWarning(() => void freeMemory()), []);
}
