/*
 * Asks once per permissionsFn whether permissions were requested, and counts a failed check as no.
 */
import { useEffect, useState } from 'react';

import { logger } from '@/lib/instrumentation/logger';

/**
 * Does not reject when the check fails, so the effect below can use the answer without a catch of
 * its own.
 */
async function checkPermissions(permissionsFn: () => Promise<boolean>): Promise<boolean> {
  try {
    return await permissionsFn();
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    logger.error(`[checkPermissions] Error checking permissions :>> ${message}`);
    return false;
  }
}

/** False until it is known. */
export function useHasRequestedPermissions(permissionsFn: () => Promise<boolean>): boolean {
  const [hasRequested, setHasRequested] = useState(false);
  useEffect(() => {
    void checkPermissions(permissionsFn).then(setHasRequested);
  }, [permissionsFn]);
  return hasRequested;
}
