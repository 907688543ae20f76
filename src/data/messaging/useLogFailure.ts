/*
 * Logs from an effect that reruns only when the error, its label or the content of its context
 * changes.
 */
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';

/** Logs a query's error once. */
export function useLogFailure(error: Error | null, what: string, context?: Record<string, unknown>): void {
  // Callers build the context anew at each render; as text it still compares equal.
  const details = JSON.stringify(context ?? {});
  useEffect(() => {
    if (error) logger.error(`Messaging - ${what}`, { error, ...JSON.parse(details) });
  }, [details, error, what]);
}
