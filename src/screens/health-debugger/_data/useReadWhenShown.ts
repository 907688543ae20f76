import { useCallback, useEffect, useState } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { logger } from '@/lib/instrumentation/logger';

/** What `read` gives, anew at each return to the app. After a failure the last answer stays. */
export function useReadWhenShown<Result>(read: () => Promise<Result>): Result | undefined {
  const [result, setResult] = useState<Result>();
  const refresh = useCallback(async () => {
    try {
      const next = await read();
      setResult(() => next);
    } catch (error) {
      const message = error instanceof Error ? error.message : '';
      logger.error(`[fetchRecords] Error fetching records :>> ${message}`);
    }
  }, [read]);
  useEffect(() => {
    void refresh();
  }, [refresh]);
  useDoOnAppForegrounded(() => void refresh());
  return result;
}
